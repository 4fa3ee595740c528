import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { StackScreenProps } from '../../core/navigation/routes';
import { ScreenFrame } from '../../ui/frame';
import { NamedHeader } from '../NamedHeader';
import { Pagina } from '../post/Pagina';
import type { EventosRoutes } from './routes';

export function DetalheEvento({ route }: StackScreenProps<EventosRoutes, 'DetalheEvento'>) {
  return (
    <ScreenFrame header={<NamedHeader idFuncionalidade={EnumFuncionalidade.Eventos} />}>
      <Pagina idFuncionalidade={EnumFuncionalidade.Eventos} idRegistro={route.params.idRegistro} />
    </ScreenFrame>
  );
}
