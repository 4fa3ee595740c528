import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { ScreenProps } from '../../core/functionalities/routeParams';
import { createStack } from '../../ui/frame/createStack';
import { DetalheNoticia } from '../news/DetalheNoticia';
import { DetailChildPage } from './DetailChildPage';
import { MainChildPage } from './MainChildPage';
import type { LevelParams, PagesRoutes } from './routes';

const Stack = createStack<PagesRoutes>();

type Props = ScreenProps<LevelParams>;

function PagesStack({ route, idFuncionalidade }: Props & { idFuncionalidade: string }) {
  const postTipoId = route?.params?.postTipoId;
  return (
    <Stack.Navigator>
      <Stack.Screen
        name="MainChildPage"
        component={MainChildPage}
        initialParams={{ idFuncionalidade, postTipoId }}
        // When the stack is opened again with another type, it closes the levels of the earlier type.
        navigationKey={`tipo-${postTipoId ?? ''}`}
      />
      <Stack.Screen name="DetailChildPage" getComponent={() => DetailChildPage} initialParams={{ idFuncionalidade }} />
      <Stack.Screen name="Detalhe_0" getComponent={() => DetalheNoticia} />
    </Stack.Navigator>
  );
}

export const BeneficiosStack = ({ route }: Props) => (
  <PagesStack route={route} idFuncionalidade={EnumFuncionalidade.Beneficios} />
);

export const InformacoesStack = ({ route }: Props) => (
  <PagesStack route={route} idFuncionalidade={EnumFuncionalidade.Informacoes} />
);
