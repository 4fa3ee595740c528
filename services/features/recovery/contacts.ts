import type { Member } from '../../data/members.ts';
import type { Message } from '../../server/types.ts';

interface Contact {
  id: string;
  /** What the person sees: enough to know it again. */
  contato: string;
  tipo: Message['via'];
}

const hide = (text: string, from: number, to: number) =>
  text.slice(0, from) + text.slice(from, to).replace(/\w/g, '•') + text.slice(to);

/** Where a member can be reached. `para` is the full address, which stays on the server. */
export function contactsOf({ payload }: Member): { contact: Contact; para: string }[] {
  const { email, telefone } = payload.usuarioLogado.dadosPessoais ?? payload.usuarioLogado.pessoaFisica ?? {};
  const found: { contact: Contact; para: string }[] = [];
  if (typeof telefone === 'string')
    found.push({ para: telefone, contact: { id: 'c1', tipo: 'SMS', contato: hide(telefone, 6, -2) } });
  if (typeof email === 'string')
    found.push({ para: email, contact: { id: 'c2', tipo: 'e-mail', contato: hide(email, 1, email.indexOf('@')) } });
  return found;
}
