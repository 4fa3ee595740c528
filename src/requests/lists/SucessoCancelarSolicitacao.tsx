import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import { type Routes, useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { Illustration, SucessoComponent } from '../../ui/feedback';
import { Screen } from '../../ui/layout';
import { getCorPrimariaAplicacao } from '../../ui/theme';

export function SucessoCancelarSolicitacao(props: ScreenProps<Routes['SucessoCancelarSolicitacao']>) {
  const { titulo, mensagem } = getRouteParams(props);
  const navigation = useStackNavigation();
  const color = useSelector(getCorPrimariaAplicacao);
  return (
    <Screen>
      <SucessoComponent
        imagem={<Illustration symbol="assignment" badge="cancel" fill={color} />}
        titulo={titulo}
        mensagem={mensagem}
        textoBotao="CONCLUIDO"
        // A second tap, while the screen slides away, must not close the detail too.
        callback={() => navigation.isFocused() && navigation.goBack()}
      />
    </Screen>
  );
}
