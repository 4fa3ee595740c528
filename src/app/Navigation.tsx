import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { LoadingOpacity, LoadingScreen } from '../components';
import { useAwaited } from '../core/navigation/awaited';
import { keepClosed } from '../core/navigation/places';
import { mainRootRef, useIsCallOpen, useIsCallRootInFront } from '../core/navigation/roots';
import { useSelector } from '../core/store';
import { callActivity } from '../platform/callActivity';
import { HostInFront } from '../platform/modal';
import { StatusBar } from '../platform/statusBar';
import { getLoadingMagicLink } from '../session/magicLink/slice';
import { getFontFamily } from '../ui/text';
import { getColors, isIOS, setStatusBarPadrao } from '../ui/theme';
import { InitialStackScreen } from './InitialStackScreen';
import { followLinks, linking } from './linking';
import { prepareFirstScreen } from './screens';

const weights = { Regular: '400', SemiBold: '600', Bold: '700' } as const;

/** On iOS the headers choose the font's face by its weight. Elsewhere a weight would make a bold face even thicker. */
const font = (face: keyof typeof weights) => ({
  fontFamily: getFontFamily(face),
  fontWeight: isIOS() ? weights[face] : '400',
});

/** Colours and fonts for the headers and tabs that the navigation library draws. */
export const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: getColors().branco, card: getColors().branco },
  fonts: { regular: font('Regular'), medium: font('SemiBold'), bold: font('SemiBold'), heavy: font('Bold') },
};

interface NavigationProps {
  isLoading: boolean;
  /** The text to show while a link logs a member in. */
  linkInProgress?: string;
}

/** Covers the screens while the server checks a link. The system's back would close them unseen. */
function LinkCheck({ texto }: { texto: string }) {
  useEffect(() => callActivity.takeBack(() => {}), []);
  useAwaited(true);
  return <LoadingOpacity carregando texto={texto} />;
}

/** Until the server has accepted a link, the screens stay below the loading view, with what has been typed there. */
function Content({ isLoading, linkInProgress }: NavigationProps) {
  const isSigningIn = useSelector(getLoadingMagicLink);
  const isCallOpen = useIsCallOpen();
  if (isLoading) return <LoadingScreen />;
  if (isSigningIn) return <LoadingScreen texto={linkInProgress} />;
  return (
    <>
      <InitialStackScreen />
      {linkInProgress && !isCallOpen && <LinkCheck texto={linkInProgress} />}
    </>
  );
}

export function Navigation(props: NavigationProps) {
  const { statusBarStyle } = setStatusBarPadrao({});
  const isCovered = useIsCallRootInFront();
  useEffect(followLinks, []);
  useEffect(keepClosed, []);
  useEffect(prepareFirstScreen, []);
  return (
    <NavigationContainer
      ref={mainRootRef}
      linking={linking}
      theme={theme}
      documentTitle={{ enabled: false }}
      // Lets every tab open a functionality, though the functionalities' routes belong to the services tab.
      navigationInChildEnabled
    >
      <StatusBar barStyle={statusBarStyle} />
      <HostInFront value={!isCovered}>
        <Content {...props} />
      </HostInFront>
    </NavigationContainer>
  );
}
