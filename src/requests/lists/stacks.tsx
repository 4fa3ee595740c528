/*
 * Builds the navigation stacks for requests from one shared component. A RequestList gives the
 * three route names and the settings, and the list and the history receive it as a prop together
 * with the configuration. The stack for an operator's own functionality is keyed by its id, so
 * another id mounts it anew and initialParams apply again.
 */
import type { ScreenProps } from '../../core/functionalities/routeParams';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import type { FuncionalidadeParams, Routes } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DetalheSolicitacao } from '../detail/DetalheSolicitacao';
import { Historico } from './Historico';
import { ListaSolicitacoes } from './ListaSolicitacoes';
import { type ConfigLista, type RequestList, requestLists } from './requestLists';
import type { SolicitacoesRoutes } from './routes';

/**
 * One stack object serves every list. A navigator registers only the names in its list's routes.
 */
const Stack = createStack<SolicitacoesRoutes & Pick<Routes, 'SucessoCancelarSolicitacao'>>();

interface RequestsStackProps {
  list: RequestList;
  config?: ConfigLista;
  idFuncionalidade?: FuncionalidadeParams['idFuncionalidade'];
}

/**
 * Without idFuncionalidade the id of the list is used. A list without an id also gets the success
 * screen for cancellations inside its own stack.
 */
function RequestsStack({ list, config, idFuncionalidade = list.id }: RequestsStackProps) {
  const { lista, detalhe, historico } = list.routes;
  return (
    <Stack.Navigator>
      <Stack.Screen name={lista} initialParams={{ idFuncionalidade }}>
        {() => <ListaSolicitacoes list={list} config={config} />}
      </Stack.Screen>
      <Stack.Screen name={detalhe} component={DetalheSolicitacao} />
      <Stack.Screen name={historico}>
        {({ route }) => <Historico list={list} config={config} params={route.params} />}
      </Stack.Screen>
      {!list.id && (
        <Stack.Screen name="SucessoCancelarSolicitacao" component={lazyScreen('SucessoCancelarSolicitacao')} />
      )}
    </Stack.Navigator>
  );
}

/**
 * No configuration is passed here, so config is undefined in the screens below.
 */
export const MeusProtocolos = () => <RequestsStack list={requestLists.protocolos} />;
export const AtualizacaoCadastralStack = () => <RequestsStack list={requestLists.cadastro} />;
export const SolicitacaoCartaoStack = () => <RequestsStack list={requestLists.cartao} />;
export const CancelamentoPlano = () => <RequestsStack list={requestLists.cancelamento} />;

/** The requests of an operator's own functionality. Without a configuration its list is the error view. */
export const SolicitacoesStack = ({ config, route }: { config?: ConfigLista } & ScreenProps<FuncionalidadeParams>) => (
  <RequestsStack
    key={config?.idFuncionalidade}
    list={requestLists.especifica}
    config={config}
    idFuncionalidade={config?.idFuncionalidade ?? route?.params?.idFuncionalidade}
  />
);
