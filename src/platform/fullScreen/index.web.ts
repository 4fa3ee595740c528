import { whileAway } from '../browser/away';
import { ask } from '../browser/dialog';
import type { FullScreen } from './types';

const KEY = 'permission:fullScreen';

async function showSettings() {
  const chosen = await ask({
    title: 'Notificações em tela cheia',
    message: 'Permitir que este aplicativo mostre notificações em tela cheia quando o aparelho estiver bloqueado.',
    options: ['Permitir', 'Não permitir', 'Voltar'],
    cancelIndex: 2,
  });
  if (chosen !== 2) localStorage.setItem(KEY, chosen === 0 ? 'granted' : 'denied');
}

/** Simulates an Android 14. */
export const fullScreen: FullScreen = {
  isNeeded: true,
  isAllowed: async () => localStorage.getItem(KEY) === 'granted',
  openSettings: () => void whileAway(showSettings),
};
