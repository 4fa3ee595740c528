import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useEffect } from 'react';
import type { StatusBarProps } from 'react-native';

interface Bar {
  screen: ContextType<typeof NavigationContext>;
  options: { statusBarStyle: 'light' | 'dark'; statusBarHidden: boolean };
}

const standard: Bar['options'] = { statusBarStyle: 'dark', statusBarHidden: false };

/** Of all screens. A white modal over a dark screen has one of its own. */
let bars: Bar[] = [];

/** On iOS the screen in front answers for the status bar, and React Native's own component changes nothing. */
export function StatusBar({ barStyle, hidden = false }: StatusBarProps) {
  const screen = use(NavigationContext);
  useEffect(() => {
    const statusBarStyle = barStyle === 'light-content' ? 'light' : 'dark';
    const own: Bar = { screen, options: { statusBarStyle, statusBarHidden: hidden } };
    const change = (next: Bar[]) => {
      bars = next;
      screen?.setOptions(bars.findLast((bar) => bar.screen === screen)?.options ?? standard);
    };
    change([...bars, own]);
    return () => change(bars.filter((bar) => bar !== own));
  }, [screen, barStyle, hidden]);
  return null;
}
