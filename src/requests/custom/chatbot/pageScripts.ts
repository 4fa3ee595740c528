import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { appState as monitor } from '../../../platform/appState';
import type { PageHandle } from '../../../platform/webview';
import { windowHeight } from '../../../ui/theme';

type Page = RefObject<PageHandle | null>;

/** Tells the page whether the member can see it. */
export function useAppState(page: Page) {
  const isFocused = useIsFocused();
  const [appState, setAppState] = useState(monitor.current);
  useEffect(() => monitor.subscribe(setAppState), []);
  useEffect(() => {
    const data = { appState, isFocused };
    const message = { origin: 'zorudizezav-app', command: 'APP-STATE', data, timestamp: Date.now() };
    page.current?.injectJavaScript(`window.postMessage(${JSON.stringify(message)}); true;`);
  }, [page, appState, isFocused]);
  return appState;
}

/** Tells the page how much room a keyboard takes. */
export function useKeyboardGlobals(page: Page) {
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { height: keyboardHeight } }) => {
      if (keyboardHeight <= 0) return;
      const keyboardHeightPerc = Number(((keyboardHeight * 100) / windowHeight).toFixed(2));
      const globals = JSON.stringify({ keyboardHeight, keyboardHeightPerc, windowHeight });
      page.current?.injectJavaScript(`Object.assign(window, ${globals}); true;`);
    });
    return () => shown.remove();
  }, [page]);
}
