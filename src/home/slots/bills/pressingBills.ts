import type { Debito, ListaDebitos } from '../../../billing';
import { asList } from '../../../core/helpers/values';
import type { Contrato } from '../../../core/member/types';
import type { Talvez } from '../../../core/types';
import { mapSectionListByContrato } from '../../../ui/lists/sectionsByContrato';

export type BoletoSlot = Debito & { descricaoContrato?: string };

/** The most urgent bill of each contract: the first one in the situation that comes first in the operator's order. */
export function pressingBills(answer: Talvez<ListaDebitos>, contratos: Talvez<Contrato[]>, ordemPrioridade: string) {
  const situations = ordemPrioridade.split(';');
  const several = asList(contratos).length > 1;
  const sections = mapSectionListByContrato<'debitos', Debito>(contratos, asList(answer?.contratos), 'debitos');
  return sections.flatMap(({ plano, data }): BoletoSlot[] => {
    const [bill] = situations.flatMap((id) => asList(data).find(({ situacao }) => situacao?.id === id) ?? []);
    if (!bill) return [];
    return [several ? { ...bill, descricaoContrato: plano } : bill];
  });
}
