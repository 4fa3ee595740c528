import { useState } from 'react';
import type { Orientacao } from './usePages';

/** The tooltips of the two sides, of which one at most is open. */
export function useDualTooltip() {
  const [open, setOpen] = useState<Orientacao>();
  return {
    frontVisible: open === 'frente',
    backVisible: open === 'verso',
    showFront: () => setOpen('frente'),
    showBack: () => setOpen('verso'),
    hideBoth: () => setOpen(undefined),
  };
}
