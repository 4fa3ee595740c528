import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import { useConfig } from '../../core/hooks';
import type { FuncionalidadeParams, StackScreenProps } from '../../core/navigation/routes';
import { PdfScreen } from '../../ui/documents';
import { createStack } from '../../ui/frame/createStack';
import { ListaDeclaracoes } from './ListaDeclaracoes';
import type { DeclaracaoRoutes } from './routes';
import type { Declaracao, ParametrosDeclaracao } from './types';

const Stack = createStack<DeclaracaoRoutes>();

export function DeclaracaoStack({ route }: ScreenProps<FuncionalidadeParams>) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="ListaDeclaracoes" component={ListaDeclaracoes} initialParams={route?.params} />
      <Stack.Screen name="DeclaracaoPdf" component={DeclaracaoPdf} />
    </Stack.Navigator>
  );
}

function toPayload({ idDeclaracao, idTipoDeclaracao, dataInicial, dataFinal }: Declaracao) {
  const fields = Object.entries({ idDeclaracao, idTipoDeclaracao, dataInicial, dataFinal });
  return Object.fromEntries(fields.filter(([, value]) => value || value === 0));
}

/** Names the shared file. A declaration for a chosen period has no title, so the file is named after the period. */
const nameOf = ({ titulo, dataInicial, dataFinal }: Declaracao) =>
  titulo || ['Declaracao', dataInicial, dataFinal].filter(Boolean).join('_');

function DeclaracaoPdf({ route: { params } }: StackScreenProps<DeclaracaoRoutes, 'DeclaracaoPdf'>) {
  const config = useConfig<ParametrosDeclaracao>(EnumFuncionalidade.Declaracao);
  return (
    <PdfScreen
      title={config.parametrosFuncionalidade?.detalheDeclaracaoTituloNavegacao}
      config={config}
      routeName="detalhe"
      payload={toPayload(params)}
      fileName={nameOf(params)}
    />
  );
}
