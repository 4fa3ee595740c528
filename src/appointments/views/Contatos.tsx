import { toDialable } from '../../core/helpers/text';
import type { Talvez } from '../../core/types';
import { links } from '../../platform/links';
import { useSimpleListModal } from '../../ui/overlays/SimpleListActionModal';
import type { Contato } from '../types';
import { Link } from './Box';

const TELEPHONE = 1;
const EMAIL = 2;

function toAddress({ tipo, valor }: Contato) {
  if (!valor) return undefined;
  if (Number(tipo) === TELEPHONE) return `tel://${toDialable(valor)}`;
  if (Number(tipo) === EMAIL) return `mailto:${valor}`;
}

function open(contato: Contato) {
  const address = toAddress(contato);
  // A device that can't dial or write, such as a tablet, still shows the contact in the list.
  if (address) links.open(address).catch(() => undefined);
}

/** Gives the function that opens the list of contacts. A press on one calls or writes to it. */
export function useContatos() {
  const { show } = useSimpleListModal();
  return (contatos: Contato[]) =>
    show({
      title: 'Contatos',
      list: contatos.map((contato) => ({
        descricao: contato.titulo ?? '',
        value: contato.valor ?? '',
        action: () => open(contato),
      })),
    });
}

export function LinkContatos({ contatos }: { contatos: Talvez<Contato[]> }) {
  const show = useContatos();
  return contatos?.length ? <Link onPress={() => show(contatos)} text="CONTATOS" /> : null;
}
