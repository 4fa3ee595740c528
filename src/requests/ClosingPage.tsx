import { useNavigation } from '@react-navigation/native';
import { SucessoComponent } from '../components';
import { useSelector } from '../core/store';
import { imagensHelper } from '../ui/feedback';
import { Screen } from '../ui/layout';
import { getCorPrimariaAplicacao } from '../ui/theme';

interface ClosingPageProps {
  titulo?: string;
  mensagem?: string;
  protocolo?: string | number | null;
}

/** The end of a request or a survey. It stands alone in its stack, so going back leaves the wizard. */
export function ClosingPage(props: ClosingPageProps) {
  const navigation = useNavigation();
  const color = useSelector(getCorPrimariaAplicacao);
  return (
    <Screen>
      <SucessoComponent
        {...props}
        imagem={<imagensHelper.img_helper_receipt width={220} height={150} fill={color} />}
        textoBotao="CONCLUIDO"
        callback={() => navigation.isFocused() && navigation.goBack()}
      />
    </Screen>
  );
}
