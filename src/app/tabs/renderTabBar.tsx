import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { hidesTabBar } from '../../core/hooks/useHideTabBar';

/** Draws the tab bar, unless a screen of the open tab hides it. */
export function renderTabBar(props: BottomTabBarProps) {
  const { routes, index } = props.state;
  return hidesTabBar(props.descriptors[routes[index].key].options) ? null : <BottomTabBar {...props} />;
}
