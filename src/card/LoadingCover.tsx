import { type PropsWithChildren, useEffect, useState } from 'react';

const PATIENCE_MS = 3000;

/**
 * Covers a card while its pages load, but only for a moment: the text is there by then, and a picture may never come.
 */
export function LoadingCover({ children }: PropsWithChildren) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : children;
}
