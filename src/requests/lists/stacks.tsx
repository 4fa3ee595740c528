import type { ScreenProps } from '../../core/functionalities/routeParams';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import type { FuncionalidadeParams, Routes } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DetalheSolicitacao } from '../detail/DetalheSolicitacao';
import { Historico } from './Historico';
import { ListaSolicitacoes } from './ListaSolicitacoes';
import { type ConfigLista, type Member, members } from './members';
import type { SolicitacoesRoutes } from './routes';

const Stack = createStack<SolicitacoesRoutes & Pick<Routes, 'SucessoCancelarSolicitacao'>>();

interface RequestsStackProps {
  member: Member;
  config?: ConfigLista;
  idFuncionalidade?: FuncionalidadeParams['idFuncionalidade'];
}

function RequestsStack({ member, config, idFuncionalidade = member.id }: RequestsStackProps) {
  const { lista, detalhe, historico } = member.routes;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={lista} initialParams={{ idFuncionalidade }}>
        {() => <ListaSolicitacoes member={member} config={config} />}
      </Stack.Screen>
      <Stack.Screen name={detalhe} component={DetalheSolicitacao} />
      <Stack.Screen name={historico}>
        {({ route }) => <Historico member={member} config={config} params={route.params} />}
      </Stack.Screen>
      {!member.id && (
        <Stack.Screen name="SucessoCancelarSolicitacao" component={lazyScreen('SucessoCancelarSolicitacao')} />
      )}
    </Stack.Navigator>
  );
}

export const MeusProtocolos = () => <RequestsStack member={members.protocolos} />;
export const AtualizacaoCadastralStack = () => <RequestsStack member={members.cadastro} />;
export const SolicitacaoCartaoStack = () => <RequestsStack member={members.cartao} />;
export const CancelamentoPlano = () => <RequestsStack member={members.cancelamento} />;

/** The requests of an operator's own functionality. Without a configuration its list is the error view. */
export const SolicitacoesStack = ({ config, route }: { config?: ConfigLista } & ScreenProps<FuncionalidadeParams>) => (
  <RequestsStack
    key={config?.idFuncionalidade}
    member={members.especifica}
    config={config}
    idFuncionalidade={config?.idFuncionalidade ?? route?.params?.idFuncionalidade}
  />
);
