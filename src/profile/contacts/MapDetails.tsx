import { DetalheMapaComponent, DinamicHeader, ScreenFrame } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import type { ContatosRoutes } from './routes';

const TITLE_LENGTH = 20;

export function MapDetails({ route }: StackScreenProps<ContatosRoutes, 'VerMapa'>) {
  const { titulo, coords } = route.params;
  const endereco = route.params.endereco ?? '';
  const title = endereco.length < TITLE_LENGTH ? endereco : `${endereco.slice(0, TITLE_LENGTH)}...`;
  return (
    <ScreenFrame header={<DinamicHeader title={title} showLine />}>
      <DetalheMapaComponent marker={{ coords }} titulo={titulo} endereco={endereco} />
    </ScreenFrame>
  );
}
