import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import type { Routes } from '../../core/navigation/routes';
import { DetalheSolicitacao } from '../detail/DetalheSolicitacao';
import { Historico } from './Historico';
import { ListaSolicitacoes } from './ListaSolicitacoes';
import { type ConfigLista, type Member, members } from './members';
import type { SolicitacoesRoutes } from './routes';

const Stack = createNativeStackNavigator<SolicitacoesRoutes & Pick<Routes, 'SucessoCancelarSolicitacao'>>();

function RequestsStack({ member, config }: { member: Member; config?: ConfigLista }) {
  const { lista, detalhe, historico } = member.routes;
  // By this the header knows the first screen of a tab, which has no way back.
  const listParams = { idFuncionalidade: member.id ?? config?.idFuncionalidade };
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={lista} initialParams={listParams}>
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
export const SolicitacoesStack = ({ config }: { config?: ConfigLista }) => (
  <RequestsStack key={config?.idFuncionalidade} member={members.especifica} config={config} />
);
