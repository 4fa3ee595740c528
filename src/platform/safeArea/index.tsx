import { type PropsWithChildren, useMemo } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import {
  type EdgeInsets,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

function MeasuredBottom({ window, children }: PropsWithChildren<{ window: EdgeInsets }>) {
  const { bottom } = useSafeAreaInsets();
  const insets = useMemo(() => ({ ...window, bottom }), [window, bottom]);
  return <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>;
}

/**
 * Tells its content how far the phone's bars reach into it. Above a tab bar, none does at the bottom. The other sides are
 * the window's: iOS measures no bars in a tab that was left, and the headers would jump at the return.
 */
export const PartOfWindow = ({ children }: PropsWithChildren) => {
  const window = useSafeAreaInsets();
  return (
    <SafeAreaProvider>
      <MeasuredBottom window={window}>{children}</MeasuredBottom>
    </SafeAreaProvider>
  );
};

/**
 * The same for content that covers the whole window, wherever it is drawn. Touches pass through it. It must not move
 * itself, since iOS measures only where it begins.
 */
export const WholeWindow = ({ style, ...props }: ViewProps) => (
  <SafeAreaProvider {...props} style={[styles.window, style]} />
);

const styles = StyleSheet.create({ window: { pointerEvents: 'box-none' } });
