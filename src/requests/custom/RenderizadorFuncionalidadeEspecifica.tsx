import { DinamicHeader } from '../../components';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import { Screen } from '../../ui/layout';
import type { EspecificaParams } from './routes';
import { useRenderizadorFuncionalidadeEspecifica } from './useRenderizadorFuncionalidadeEspecifica';

/** The one screen of all of an operator's own functionalities. Their configuration says what it shows. */
export function RenderizadorFuncionalidadeEspecifica({ route }: ScreenProps<EspecificaParams>) {
  const { showHeader, showBack, config, renderComponent } = useRenderizadorFuncionalidadeEspecifica(route?.params);
  // The screens of requests keep clear of the phone's bars by themselves.
  const hasOwnScreens = !config?.parametros?.fluxo && config?.parametros?.idTemplateSolicitacao;
  return (
    <Screen edges={hasOwnScreens ? [] : undefined}>
      {showHeader && <DinamicHeader title={config?.nome} showLine back={showBack} />}
      {renderComponent()}
    </Screen>
  );
}
