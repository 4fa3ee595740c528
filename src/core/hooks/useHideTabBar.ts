import { type NavigationProp, type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

/**
 * Whether a tab's options hide the bar. An option of our own, because the navigation library's would replace the bar's
 * style.
 */
export const hidesTabBar = (options: object) => 'tabBarHidden' in options && options.tabBarHidden === true;

type Navigation = NavigationProp<ParamListBase>;

/** The tab around a screen, which may be directly in it or in stacks of its own. Undefined outside the tabs. */
const findTab = (screen?: Navigation): Navigation | undefined =>
  screen?.getState().type === 'tab' ? screen : screen && findTab(screen.getParent());

/** Hides the tab bar while a screen inside a functionality's stack is in front. */
export function useHideTabBar(hidden = false) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const [isTabBarHidden, setHidden] = useState(hidden);

  useEffect(() => setHidden(hidden), [hidden]);

  useEffect(() => {
    if (!isFocused) return;
    const tab = findTab(navigation);
    tab?.setOptions({ tabBarHidden: isTabBarHidden });
    return () => tab?.setOptions({ tabBarHidden: false });
  }, [navigation, isFocused, isTabBarHidden]);

  const hideTabBar = useCallback(() => setHidden(true), []);
  const showTabBar = useCallback(() => setHidden(false), []);
  return { isTabBarHidden, hideTabBar, showTabBar, setHidden };
}
