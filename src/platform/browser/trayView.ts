import { build } from '../build/index.web';
import { away } from './away';
import { create, fontFamily } from './dialog';
import { life, restart } from './life';
import type { TrayEntry } from './trayEntry';

/** How long a new notification stays over the page before the tray folds. A call stays while it rings. */
const HEADS_UP_MS = 6000;

interface Hands {
  press(id: string, button?: string): void;
  dismiss(id: string): void;
}

let tray: HTMLElement | undefined;
let cover: HTMLElement | undefined;
let folding: ReturnType<typeof setTimeout> | undefined;

function button(text: string, onclick: () => void, style: Partial<CSSStyleDeclaration>) {
  const plain = { background: 'none', border: 'none', color: 'inherit', cursor: 'pointer', font: 'inherit' };
  return Object.assign(create('button', text, { ...plain, pointerEvents: 'auto', ...style }), { onclick });
}

const pill = (text: string, onclick: () => void) =>
  button(text, onclick, {
    background: '#1f1f1f',
    borderRadius: '14px',
    color: '#fff',
    fontSize: '12px',
    padding: '5px 12px',
  });

function row(children: HTMLElement[], style: Partial<CSSStyleDeclaration> = {}) {
  const element = create('div', '', { display: 'flex', gap: '8px', justifyContent: 'center', ...style });
  element.append(...children);
  return element;
}

function drawEntry({ id, title, body = '', actions = [] }: TrayEntry, { press, dismiss }: Hands) {
  const texts = button('', () => press(id), {
    display: 'grid',
    flex: '1',
    gap: '3px',
    padding: '14px 0 14px 18px',
    textAlign: 'left',
  });
  texts.append(
    create('span', build.appName, { color: '#c4c7c5', fontSize: '12px' }),
    ...(title ? [create('strong', title, { fontSize: '16px' })] : []),
    create('span', body, { maxHeight: '80px', overflow: 'hidden', overflowWrap: 'anywhere', whiteSpace: 'pre-line' }),
  );
  const close = button('×', () => dismiss(id), { fontSize: '22px', height: '44px', width: '44px' });
  close.ariaLabel = 'Dispensar';
  const answers = actions.map(({ title, color }) =>
    button(title, () => press(id, title), {
      background: '#000',
      borderRadius: '22px',
      color,
      flex: '1',
      fontWeight: '700',
      height: '44px',
    }),
  );
  const card = create('article', '', {
    background: '#1f1f1f',
    borderRadius: '22px',
    boxShadow: '0 4px 16px #0005',
    color: '#fff',
  });
  card.append(row([texts, close]), ...(answers.length > 0 ? [row(answers, { padding: '0 14px 14px' })] : []));
  return card;
}

export function drawTray(entries: TrayEntry[], isOpen: boolean, hands: Hands) {
  tray?.remove();
  clearTimeout(folding);
  if (entries.length === 0) return;
  const staysOpen = life.isClosed || entries.some(({ expiresAt, isOpened }) => expiresAt && !isOpened);
  const redraw = (open: boolean) => () => drawTray(entries, open, hands);
  tray = create('section', '', {
    display: 'grid',
    font: `14px/20px ${fontFamily}`,
    gap: '8px',
    inset: '0 0 auto',
    margin: 'auto',
    maxHeight: '80vh',
    maxWidth: '420px',
    overflowY: 'auto',
    padding: '4px 8px 20px',
    pointerEvents: 'none',
    position: 'fixed',
    zIndex: '10001',
  });
  tray.ariaLabel = 'Bandeja do telefone';
  document.body.append(tray);
  if (!isOpen && !staysOpen) {
    // The folded tray is a strip at the very top, so that it doesn't cover the headers' titles.
    Object.assign(tray.style, { padding: '0' });
    const handle = pill(`Bandeja (${entries.length})`, redraw(true));
    Object.assign(handle.style, {
      borderRadius: '0 0 8px 8px',
      font: `10px/13px ${fontFamily}`,
      padding: '0 12px 2px',
    });
    return tray.append(row([handle]));
  }
  const controls = [
    ...(staysOpen ? [] : [pill('Recolher', redraw(false))]),
    ...(life.isClosed ? [] : [pill('Fechar o aplicativo', () => restart({ isClosed: true }))]),
  ];
  tray.append(...entries.map((entry) => drawEntry(entry, hands)), row(controls));
  if (!staysOpen) folding = setTimeout(redraw(false), HEADS_UP_MS);
}

/** Covers the page with a phone's home screen, as if the application were closed. */
export function drawClosedApplication() {
  cover = button('', () => restart({}), {
    alignContent: 'center',
    background: 'linear-gradient(#39475a, #161c26)',
    color: '#fff',
    display: 'grid',
    font: `15px ${fontFamily}`,
    gap: '10px',
    height: '100%',
    inset: '0',
    position: 'fixed',
    width: '100%',
    zIndex: '10000',
  });
  cover.append(
    create('strong', `${build.appName} está fechado`, { fontSize: '20px' }),
    create('span', 'Toque para abrir', {}),
  );
  document.body.append(cover);
}

/** Removes the home screen from an application that was woken behind it. */
export function uncoverApplication() {
  cover?.remove();
  life.isClosed = false;
  for (const listener of [...away.listeners]) listener();
}
