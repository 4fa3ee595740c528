import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { HistoryFrame } from '../history/HistoryFrame';
import { CardLine, CardTitle, TintedCard } from '../TintedCard';
import type { MedicamentoRoutes } from './routes';
import { getHistoricoBusca } from './selectors';

export function ListaHistoricoBusca({ navigation }: StackScreenProps<MedicamentoRoutes, 'ListaHistoricoBusca'>) {
  const entries = useSelector(getHistoricoBusca);
  return (
    <HistoryFrame
      entries={entries}
      renderEntry={({ plano: { idPlano, titulo }, principioAtivo }) => (
        <TintedCard
          icon="history"
          onPress={() => navigation.navigate('ListaMedicamentos', { idPlano, principioAtivo })}
        >
          <CardTitle>{titulo}</CardTitle>
          <CardLine>{principioAtivo}</CardLine>
        </TintedCard>
      )}
    />
  );
}
