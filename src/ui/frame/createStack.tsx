import type { ParamListBase } from '@react-navigation/native';
// biome-ignore lint/style/noRestrictedImports: what everybody else gets their stacks from.
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import '../../core/navigation/sameNames';
import { Opening } from '../../platform/liveRegion/LiveRegion';
import { loadOnDraw } from '../loadOnDraw';
import { ContentBoundary } from './ContentBoundary';

const FailedScreen = loadOnDraw(() => (require('./FailedScreen') as typeof import('./FailedScreen')).FailedScreen);

interface LayoutProps {
  options: { headerShown?: boolean };
  children: ReactElement;
}

/** For any navigator: a screen that can't be drawn costs the member this screen alone. */
export const screenLayout = ({ options, children }: LayoutProps) => (
  <ContentBoundary renderError={(retry) => <FailedScreen hasHeader={options.headerShown !== false} retry={retry} />}>
    <Opening>{children}</Opening>
  </ContentBoundary>
);

/** A stack of screens, each behind a boundary of its own. */
export function createStack<const Routes extends ParamListBase>() {
  const { Navigator, ...stack } = createNativeStackNavigator<Routes>();
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when the file of the stack loads.
  const GuardedNavigator: typeof Navigator = (props) => <Navigator screenLayout={screenLayout} {...props} />;
  return { ...stack, Navigator: GuardedNavigator };
}
