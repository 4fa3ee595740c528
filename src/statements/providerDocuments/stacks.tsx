import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
import { createStack } from '../../ui/frame/createStack';
import { DetalheRegistroPDF } from './DetalheRegistroPDF';
import { ListaRegistros } from './ListaRegistros';
import type { ListaRoute, RegistrosRoutes } from './routes';

const Stack = createStack<RegistrosRoutes>();

type Props = ScreenProps<FuncionalidadeParams>;

function RegistrosStack({ route, idFuncionalidade, lista }: Props & { idFuncionalidade: string; lista: ListaRoute }) {
  const params = { ...route?.params, idFuncionalidade };
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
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
