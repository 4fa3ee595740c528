import { store } from '../store';
import { clearConfigFuncionalidade } from './slice';

const uses = new Map<string, { screens: number; isClearDue: boolean }>();

/**
 * Counts a screen among those that use a configuration, and gives what ends that. A tab and a card may hold the same
 * functionality, so whoever asks to clear it leaves that to the last of them.
 */
export function holdConfig(idFuncionalidade: string, clearOnClose: boolean) {
  const use = uses.get(idFuncionalidade) ?? { screens: 0, isClearDue: false };
  uses.set(idFuncionalidade, use);
  use.screens++;
  return () => {
    use.screens--;
    use.isClearDue ||= clearOnClose;
    if (use.screens > 0 || !use.isClearDue) return;
    use.isClearDue = false;
    store.dispatch(clearConfigFuncionalidade(idFuncionalidade));
  };
}
