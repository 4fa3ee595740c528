import { StackActions, useNavigation } from '@react-navigation/native';
import { getTextosLogin } from '../../core/config';
import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import { useSelector } from '../../core/store';
import { Button } from '../../ui/button';
import { PanelPage } from '../../ui/feedback';

interface Params {
  /** Takes this screen's place; without it the button goes back. */
  nextScreen?: string;
  buttonText?: string;
}

/** Says that biometrics is on. */
export function SucessoAtivarBiometria(props: ScreenProps<Params>) {
  const navigation = useNavigation();
  const { nextScreen, buttonText } = getRouteParams(props);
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
