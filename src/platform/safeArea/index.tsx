import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** Keeps its content clear of the phone's bars that reach into it. Above a tab bar, none does at the bottom. */
export const PartOfWindow = SafeAreaProvider;

/** The same for content that covers the whole window, wherever it is drawn. It takes no touches itself. */
export const WholeWindow = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider style={styles.window}>{children}</SafeAreaProvider>
);

const styles = StyleSheet.create({ window: { pointerEvents: 'box-none' } });
