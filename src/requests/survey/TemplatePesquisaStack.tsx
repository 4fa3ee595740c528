import { useEffect } from 'react';
import { useDispatch } from '../../core/store';
import { createStack } from '../../ui/frame/createStack';
import { LoadConfig } from './LoadConfig';
import { EnumRotasTemplatePesquisa as Rotas, type TemplatePesquisaRoutes } from './routes';
import { resetState } from './slice';
import { Encerramento, FormularioIdentificacao, Questionario, TermoUso } from './steps';

const Stack = createStack<TemplatePesquisaRoutes>();

export function TemplatePesquisaStack() {
  const dispatch = useDispatch();
  // Nothing of a survey is kept after it has closed.
  useEffect(() => () => void dispatch(resetState()), [dispatch]);

  return (
    <Stack.Navigator>
      <Stack.Screen name={Rotas.LOAD_CONFIG} component={LoadConfig} />
      <Stack.Screen name={Rotas.TERMO_USO} component={TermoUso} />
      <Stack.Screen name={Rotas.FORM_IDENTIFICACAO} component={FormularioIdentificacao} />
      <Stack.Screen name={Rotas.QUESTIONARIO} component={Questionario} />
      <Stack.Screen name={Rotas.ENCERRAMENTO} component={Encerramento} />
    </Stack.Navigator>
  );
}
