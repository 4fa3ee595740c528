import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import { useConfig } from '../../core/hooks';
import type { FuncionalidadeParams, StackScreenProps } from '../../core/navigation/routes';
import { PdfScreen } from '../../ui/documents';
import { createStack } from '../../ui/frame/createStack';
import { ListaRegistros } from './ListaRegistros';
import type { ListaRoute, RegistrosRoutes } from './routes';
import type { ParametrosRegistros } from './types';

const Stack = createStack<RegistrosRoutes>();

type Props = ScreenProps<FuncionalidadeParams>;

function RegistrosStack({ route, idFuncionalidade, lista }: Props & { idFuncionalidade: string; lista: ListaRoute }) {
  const params = { ...route?.params, idFuncionalidade };
  return (
    <Stack.Navigator>
      <Stack.Screen name={lista} component={ListaRegistros} initialParams={params} />
      <Stack.Screen name="DetalheRegistroPdf" component={DetalheRegistroPDF} initialParams={params} />
    </Stack.Navigator>
  );
}

export const ExtratoCotaCapitalStack = ({ route }: Props) => (
  <RegistrosStack
    route={route}
    idFuncionalidade={EnumFuncionalidade.ExtratoCotaCapital}
    lista="ListaExtratoCotaCapital"
  />
);

export const InformeRendimentosStack = ({ route }: Props) => (
  <RegistrosStack
    route={route}
    idFuncionalidade={EnumFuncionalidade.InformeRendimento}
    lista="ListaInformeRendimentos"
  />
);

function DetalheRegistroPDF({ route }: StackScreenProps<RegistrosRoutes, 'DetalheRegistroPdf'>) {
  const { idFuncionalidade, idRegistro, titulo } = route.params;
  const config = useConfig<ParametrosRegistros>(idFuncionalidade);
  return (
    <PdfScreen
      title={config.parametrosFuncionalidade?.detalheTituloNavegacao}
      config={config}
      routeName="detalhe"
      payload={{ idRegistro }}
      fileName={titulo || 'Documento'}
      overlay={false}
    />
  );
}
