import { useState } from 'react';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import { createStack } from '../../ui/frame/createStack';
import { SolicitacoesStack } from '../lists/stacks';
import { RenderizadorFuncionalidadeEspecifica } from './RenderizadorFuncionalidadeEspecifica';
import type { EspecificaParams, EspecificaRoutes } from './routes';

const Stack = createStack<EspecificaRoutes>();

/** The latest parameters for the first screen. Ignores those that only open a nested screen. */
function useOpening(params?: EspecificaParams) {
  const [opening, setOpening] = useState(params);
  if (params !== opening && !(params && 'screen' in params)) setOpening(params);
  return opening;
}

export function FuncionalidadeEspecificaStack(props: ScreenProps<EspecificaParams>) {
  const params = useOpening(props.route?.params);
  return (
    <Stack.Navigator>
      <Stack.Screen name="FuncionalidadeEspecificaStack" initialParams={params}>
        {/* The initial parameters alone would stay those of the first opening. */}
        {({ route }) => <RenderizadorFuncionalidadeEspecifica route={{ ...route, params }} />}
      </Stack.Screen>
      <Stack.Screen name="Detalhe_9000" component={RenderizadorFuncionalidadeEspecifica} />
      <Stack.Screen name="SolicitacoesStack" component={SolicitacoesStack} />
    </Stack.Navigator>
  );
}
