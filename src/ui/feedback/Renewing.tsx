import { createContext, type PropsWithChildren, use, useEffect, useReducer } from 'react';
import { Strip } from './Strip';

const IsRenewingContext = createContext(false);

/** Whether the content around the component is being renewed, and may look as before. */
export const useIsRenewing = () => use(IsRenewingContext);

/** Adds to the count of what is being renewed inside. */
const CountContext = createContext<((change: 1 | -1) => void) | null>(null);

/**
 * Says below its content that this is being renewed, or anything inside it; of several around each other, the outermost
 * says it. A list's refresh indicator wouldn't do: it lies on the first row, and while it shows Android ignores a pull.
 */
export function Renewing({ isRenewing = false, children }: PropsWithChildren<{ isRenewing?: boolean }>) {
  const countOutside = use(CountContext);
  const isAround = useIsRenewing();
  const [inside, count] = useReducer((sum: number, change: 1 | -1) => sum + change, 0);
  const isAnyRenewing = isRenewing || inside > 0;

  useEffect(() => {
    if (!isAnyRenewing || !countOutside) return;
    countOutside(1);
    return () => countOutside(-1);
  }, [isAnyRenewing, countOutside]);

  return (
    <CountContext value={count}>
      <IsRenewingContext value={isRenewing || isAround}>{children}</IsRenewingContext>
      {isAnyRenewing && !countOutside && <Strip text="Atualizando..." />}
    </CountContext>
  );
}
