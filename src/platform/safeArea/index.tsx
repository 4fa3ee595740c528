import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** Its content keeps clear of the phone's own bars as far as they reach into it, so a tab leaves the bottom to its bar. */
export const PartOfWindow = SafeAreaProvider;

/** The same for what covers the whole window, wherever it stands. It takes no touches itself. */
export const WholeWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider style={styles.window}>{children}</SafeAreaProvider>
);

const styles = StyleSheet.create({ window: { pointerEvents: 'box-none' } });
