import { getVisualizaContratosVaziosAplicacao } from '../../core/config/selectors';
import { useFetchData } from '../../core/hooks';
import type { Given } from '../../core/hooks/useLoad';
import { getContratos } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { mapSectionListByContrato, type SectionByContrato } from '../../ui/lists';
import type { Debito, ListaDebitos } from './types';
import { useConfigBoleto } from './useConfigBoleto';

/** The member's bills by contract. */
export function useBoletos(given?: Given<SectionByContrato<Debito>[]>) {
  const contratos = useSelector(getContratos);
  const exibeVazios = useSelector(getVisualizaContratosVaziosAplicacao);
  return useFetchData({
    ...useConfigBoleto().route('lista'),
    given,
    formatPayloadEntrada: (answer: Talvez<ListaDebitos>) =>
      mapSectionListByContrato<'debitos', Debito>(contratos, answer?.contratos, 'debitos', exibeVazios),
  });
}
