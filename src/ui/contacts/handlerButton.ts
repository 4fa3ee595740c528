import { toDialable } from '../../core/helpers/text';
import type { Talvez } from '../../core/types';
import { build } from '../../platform/build';
import { links } from '../../platform/links';

interface ContactAction {
  type?: Talvez<string>;
  value?: Talvez<string | number>;
}

async function openWhatsApp(value: string) {
  const number = toDialable(value).match(/[1-9]\d*/)?.[0];
  if (number) await links.open(`https://${build.settings.whatsappHost}/55${number}`);
}

async function openLink(value: string) {
  const scheme = value.match(/^https?:\/\//i)?.[0] ?? '';
  const address = (scheme.toLowerCase() || 'https://') + value.slice(scheme.length);
  if (!(await links.canOpen(address))) throw new Error('Link não suportado');
  await links.open(address);
}

/** Opens a contact in the dialler, WhatsApp, the browser or the e-mail application. */
export async function handlerButton({ type, value }: ContactAction): Promise<void> {
  const text = String(value ?? '');
  if (type === 'telefone') return links.open(`tel://${toDialable(text)}`);
  if (type === 'whatsapp') return openWhatsApp(text);
  if (type === 'link') return openLink(text);
  if (type === 'email') return links.open(`mailto:${text}`);
  throw new Error('Tipo de ação invalida');
}

/** The same for a button. Failures are ignored. */
export const openContact = (action: ContactAction) => void handlerButton(action).catch(() => undefined);
