import { createContext, type PropsWithChildren, use } from 'react';
import type { ViewProps } from 'react-native';
import {
  type EdgeInsets,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

const WindowInsets = createContext<EdgeInsets | null>(null);

export function PartOfWindow({ children }: PropsWithChildren) {
  return (
    <WindowInsets value={useSafeAreaInsets()}>
      <SafeAreaProvider>{children}</SafeAreaProvider>
    </WindowInsets>
  );
}

/** Uses the window's insets. Measuring would give wrong ones for a view that is still sliding in from below. */
export function WholeWindow({ children }: ViewProps) {
  const insets = use(WindowInsets);
  return insets ? <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext> : children;
}
