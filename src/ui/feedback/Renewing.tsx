import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { LiveRegion } from '../../platform/liveRegion/LiveRegion';
import { Sans } from '../text';
import { getColors, useStyles } from '../theme';

const TEXT = 'Atualizando...';

const RenewingContext = createContext({ isRenewing: false, setInList: (_: boolean) => {} });

/**
 * Says below its content that this is being renewed. On Android a list with a refresh indicator says it by that. On iOS
 * the indicator would move the list, and couldn't be seen once it is scrolled.
 */
export function Renewing({ isRenewing = false, children }: PropsWithChildren<{ isRenewing?: boolean }>) {
  const styles = useStyles(getStyles);
  const [isInList, setInList] = useState(false);
  return (
    <RenewingContext value={{ isRenewing, setInList }}>
      {children}
      {isRenewing && !isInList && (
        <LiveRegion says={[TEXT]} style={styles.strip}>
          <Sans style={styles.text}>{TEXT}</Sans>
        </LiveRegion>
      )}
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

const getStyles = () =>
  StyleSheet.create({
    strip: { alignItems: 'center', paddingVertical: 4, backgroundColor: getColors().cinzaF6 },
    text: { fontSize: 12, color: getColors().cinza55 },
  });
