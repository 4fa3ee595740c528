import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { hidesTabBar } from '../../core/hooks/useHideTabBar';

/** The bar, unless a screen of the focused tab hides it. */
export function renderTabBar(props: BottomTabBarProps) {
  const { routes, index } = props.state;
  return hidesTabBar(props.descriptors[routes[index].key].options) ? null : <BottomTabBar {...props} />;
}
