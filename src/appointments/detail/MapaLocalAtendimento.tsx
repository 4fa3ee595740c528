import { DetalheMapaComponent, DinamicHeader, ScreenFrame } from '../../components';
import type { MapaParams } from '../routes';

export function MapaLocalAtendimento({ route }: { route: { params: MapaParams } }) {
  const { marker, titulo, endereco } = route.params;
  return (
    <ScreenFrame header={<DinamicHeader title="Endereço" showLine />}>
      <DetalheMapaComponent key={endereco} marker={marker} titulo={titulo} endereco={endereco} />
    </ScreenFrame>
  );
}
