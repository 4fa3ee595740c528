import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { getTextosLogin } from '../../core/config';
import { useSelector } from '../../core/store';
import { Button } from '../../ui/button';
import { PanelPage } from '../../ui/feedback';

interface Params {
  /** Takes this screen's place; without it the button goes back. */
  nextScreen?: string;
  buttonText?: string;
}

/** Says that biometrics is on. */
export function SucessoAtivarBiometria() {
  const navigation = useNavigation();
  const { nextScreen, buttonText } = useRoute<RouteProp<Record<string, Params | undefined>>>().params ?? {};
  const textos = useSelector(getTextosLogin);
  const next = () => (nextScreen ? navigation.dispatch(StackActions.replace(nextScreen)) : navigation.goBack());

  return (
    <PanelPage
      symbol="fingerprint"
      badge="check_circle"
      title={textos?.tituloSucessoAtivarBiometria}
      text={textos?.textoSucessoAtivarBiometria}
    >
      <Button size="grande" onPress={next}>
        {buttonText ?? textos?.tituloBotaoSucessoAtivarBiometria}
      </Button>
    </PanelPage>
  );
}
