import { asList } from '../../core/helpers/values';
import { useAutoRefreshOnFocus } from '../../core/hooks';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { getParametros } from '../config';
import { useLoader } from '../useLoader';
import { type Indicador, toSerie } from './series';

export function useRespostasIndicadores() {
  const { quantidadeRespostasEvolucao } = useSelector(getParametros);
  const loader = useLoader('indicadoresFavoritosUltimasRespostas', {
    payload: { quantidadeRespostas: quantidadeRespostasEvolucao ?? undefined },
    select: (answer: Talvez<{ indicadores?: Indicador[] }>) => asList(answer?.indicadores).map(toSerie),
  });
  useAutoRefreshOnFocus(loader.fetchData);
  return { ...loader, lastItem: Math.max(0, loader.data.length - 1) };
}
