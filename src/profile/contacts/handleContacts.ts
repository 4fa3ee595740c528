import { asList, toPosition } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { ChannelButton, Contato, GrupoContato, MainButton, MainContact } from './types';

const channels: unknown[] = ['telefone', 'link', 'whatsapp', 'email'];

const validButtons = (contatos: Contato[]) =>
  contatos.filter((contato): contato is ChannelButton => channels.includes(contato.tipo));

/** The main contact shows only the first item of its group. */
function handleMainContact({ icone, descricao, itens }: GrupoContato): MainContact {
  const item = asList(itens)[0] ?? {};
  const coords = toPosition(item.latitude, item.longitude);
  const buttons: MainButton[] = validButtons(asList(item.contatos));
  if (coords) buttons.push({ tipo: 'endereco', label: 'Ver mapa', value: { endereco: item.endereco, ...coords } });
  return { icon: icone, title: descricao, subtitle: item.descricao, buttons };
}

/** Takes the main contact out and deals the other groups into two columns. */
export function handleContacts(grupos: Talvez<GrupoContato[]>) {
  const main = asList(grupos).find(({ super_contato }) => super_contato === 1);
  const others = asList(grupos).filter((grupo) => grupo !== main);
  const column = (side: number) => others.filter((_, place) => place % 2 === side);
  return { contacts: { contacts1: column(0), contacts2: column(1) }, mainContact: main && handleMainContact(main) };
}
