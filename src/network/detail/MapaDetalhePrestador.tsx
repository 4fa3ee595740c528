import { DetalheMapaComponent, DinamicHeader, ScreenFrame } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { formatBairroCidade } from '../provider/cardTexts';
import type { RedeRoutes } from '../routes';

export function MapaDetalhePrestador({ route }: StackScreenProps<RedeRoutes, 'MapaDetalhePrestador'>) {
  const [marker] = route.params.locations;
  return (
    <ScreenFrame header={<DinamicHeader showLine title="Endereço" />}>
      <DetalheMapaComponent
        marker={marker}
        titulo={marker.nome ?? ''}
        endereco={marker.endereco ?? ''}
        cidadeEstado={formatBairroCidade(marker)}
      />
    </ScreenFrame>
  );
}
