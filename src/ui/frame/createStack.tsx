import type { ParamListBase } from '@react-navigation/native';
// biome-ignore lint/style/noRestrictedImports: all other files get their stacks from this one.
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import '../../core/navigation/sameNames';
import { Opening } from '../../platform/liveRegion/LiveRegion';
import { ContentBoundary } from './ContentBoundary';
import { FailedScreen } from './FailedScreen';

const withoutHeader = { headerShown: false };

/** Since iOS 26 a drag anywhere would go back, and so end a call. The swipe from the edge stays. */
const withoutDrag = { fullScreenGestureEnabled: false };

interface LayoutProps {
  options: { headerShown?: boolean };
  children: ReactElement;
}

/** For any navigator: if a screen can't be drawn, it shows an error view, and the other screens still work. */
export const screenLayout = ({ options, children }: LayoutProps) => (
  <ContentBoundary renderError={(retry) => <FailedScreen hasHeader={options.headerShown !== false} retry={retry} />}>
    <Opening>{children}</Opening>
  </ContentBoundary>
);

/**
 * A stack whose screens all have this layout. They draw their headers themselves, unless `screenOptions` says otherwise.
 */
export function createStack<const Routes extends ParamListBase>() {
  const { Navigator, ...stack } = createNativeStackNavigator<Routes>();
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the file of the stack loads.
  const GuardedNavigator: typeof Navigator = ({ screenOptions = withoutHeader, ...props }) => (
    <Navigator screenLayout={screenLayout} {...props} screenOptions={{ ...withoutDrag, ...screenOptions }} />
  );
  return { ...stack, Navigator: GuardedNavigator };
}
