import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import type { RegistroParams } from '../../core/navigation/routes';
import { Screen } from '../../ui/layout';
import { Pagina } from '../post/Pagina';

export const DetalheNoticia = (props: ScreenProps<RegistroParams>) => (
  <Screen>
    <Pagina idFuncionalidade={EnumFuncionalidade.Noticias} idRegistro={getRouteParams(props).idRegistro} showHeader />
  </Screen>
);
