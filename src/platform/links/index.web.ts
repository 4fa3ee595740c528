import { ask } from '../browser/dialog';
import type { Links } from './types';

/** The schemes that every Android phone can open. */
const openable = /^(https?|mailto|tel|sms|geo|market):/i;

async function show(message: string) {
  await ask({ title: 'No telefone', message, options: ['OK'], cancelIndex: 0 });
}

/** The page's own address simulates the link that started the application. Links always begin with https. */
function startAddress(): string | null {
  const { pathname, href } = globalThis.location ?? {};
  return pathname && pathname !== '/' ? href.replace(/^http:/, 'https:') : null;
}

export const links: Links = {
  canOpen: async (url) => openable.test(url),
  open: async (url) => {
    if (!openable.test(url)) throw new Error('No application opens this address.');
    if (/^https?:/i.test(url)) globalThis.open(url, '_blank', 'noopener');
    else await show(`Abriria outro aplicativo: ${url}`);
  },
  initial: async () => startAddress(),
  /** The console sends a link to the running application: dispatchEvent(new CustomEvent('link', { detail })). */
  subscribe: (listener) => {
    const receive = (event: Event) => {
      if (event instanceof CustomEvent && typeof event.detail === 'string') listener(event.detail);
    };
    globalThis.addEventListener?.('link', receive);
    return () => globalThis.removeEventListener?.('link', receive);
  },
  openSettings: () => show('Abriria as configurações do aplicativo.'),
};
