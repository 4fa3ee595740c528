import { CommonActions, type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

interface StartsOverProps {
  /** The parameters of the stack's own route: they are new at each opening. */
  opening: object | undefined;
  firstScreen: string;
  state: NavigationState;
  navigation: { dispatch(action: NavigationAction): void };
  children: ReactNode;
}

/**
 * The `layout` of a functionality's stack. When the functionality is opened again without a record, its first screen
 * shows, also where the stack began on a record and never had that screen.
 */
export function StartsOver({ opening, firstScreen, state, navigation, children }: StartsOverProps) {
  const showFirstScreen = useEffectEvent(() => {
    if (state.routes[0].name !== firstScreen) {
      navigation.dispatch(CommonActions.reset({ routes: [{ name: firstScreen, params: opening }] }));
    } else if (state.index > 0) navigation.dispatch(StackActions.popToTop());
  });

  useEffect(() => {
    if (!opening || !('screen' in opening)) showFirstScreen();
  }, [opening]);

  return children;
}
