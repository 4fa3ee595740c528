import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { Strip } from './Strip';

const RenewingContext = createContext({ isRenewing: false, setInList: (_: boolean) => {} });

/**
 * Says below its content that this is being renewed. On Android a list with a refresh indicator says it by that. On iOS
 * the indicator would move the list, and couldn't be seen once it is scrolled.
 */
export function Renewing({ isRenewing = false, children }: PropsWithChildren<{ isRenewing?: boolean }>) {
  const [isInList, setInList] = useState(false);
  return (
    <RenewingContext value={{ isRenewing, setInList }}>
      {children}
      {isRenewing && !isInList && <Strip text="Atualizando..." />}
    </RenewingContext>
  );
}

/** For a refresh indicator: whether it has to say that the list is being renewed. */
export function useIsListRenewing() {
  const { isRenewing, setInList } = use(RenewingContext);
  useEffect(() => {
    if (Platform.OS === 'ios') return;
    setInList(true);
    return () => setInList(false);
  }, [setInList]);
  return Platform.OS !== 'ios' && isRenewing;
}
