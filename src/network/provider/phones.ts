import { toDialable } from '../../core/helpers/text';
import type { ListModalRow } from '../../core/listModal/slice';
import { links } from '../../platform/links';
import { useSimpleListModal } from '../../ui/overlays/SimpleListActionModal';
import type { Prestador } from '../types';
import { isNotEmpty } from './texts';

type Telefones = Pick<Prestador, 'tel' | 'tel_sec'>;

/** Ten digits are a fixed line with its area code, which is dialled after a zero. An old 0800 number has its own. */
function ligar(telefone: string) {
  const number = toDialable(telefone);
  const zero = number.length === 10 && !number.startsWith('0') ? '0' : '';
  void links.open(`tel://${zero}${number}`).catch(() => undefined);
}

const formatMeusTelefones = ({ tel, tel_sec }: Telefones, action: ListModalRow['action']): ListModalRow[] =>
  [tel, tel_sec].flatMap((value, at) => (isNotEmpty(value) ? { descricao: `Telefone ${at + 1}`, value, action } : []));

/** A function that calls the provider, and asks first which of two phones. Undefined without a phone. */
export function useLigar(telefones: Telefones) {
  const modal = useSimpleListModal();
  const list = formatMeusTelefones(telefones, ligar);
  if (list.length === 0) return undefined;
  return () => (list.length === 1 ? ligar(list[0].value) : modal.show({ title: 'Ligar para', list }));
}
