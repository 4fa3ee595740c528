import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

/** Whether a tab's options hide the bar. This is an option of our own, so that the bar keeps its style. */
export const hidesTabBar = (options: object) => 'tabBarHidden' in options && options.tabBarHidden === true;

/** For a screen of a functionality's stack. The bar is back whenever the screen loses the focus or closes. */
export function useHideTabBar(hidden = false) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isTabBarHidden, setHidden] = useState(hidden);

  useEffect(() => setHidden(hidden), [hidden]);

  useEffect(() => {
    if (!isFocused) return;
    const tab = navigation.getParent()?.getParent();
    tab?.setOptions({ tabBarHidden: isTabBarHidden });
    return () => tab?.setOptions({ tabBarHidden: false });
  }, [navigation, isFocused, isTabBarHidden]);

  const hideTabBar = useCallback(() => setHidden(true), []);
  const showTabBar = useCallback(() => setHidden(false), []);
  return { isTabBarHidden, hideTabBar, showTabBar, setHidden };
}
