import type { StackScreenProps } from '../../core/navigation/routes';
import { ScreenFrame } from '../../ui/frame';
import { NamedHeader } from '../NamedHeader';
import { Pagina } from '../post/Pagina';
import type { PagesRoutes } from './routes';

export function DetailChildPage({ route }: StackScreenProps<PagesRoutes, 'DetailChildPage'>) {
  const id = String(route.params.idFuncionalidade);
  return (
    <ScreenFrame header={<NamedHeader idFuncionalidade={id} />}>
      <Pagina idFuncionalidade={id} idRegistro={route.params.idRegistro} />
    </ScreenFrame>
  );
}
