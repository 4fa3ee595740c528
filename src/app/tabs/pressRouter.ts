import type { NavigationAction, ParamListBase, Router, TabNavigationState } from '@react-navigation/native';

type State = TabNavigationState<ParamListBase>;

/**
 * A press on a tab only brings it to the front. The library also gives the tab its own parameters anew, and so would open
 * again what a link or a result has once opened there.
 */
export const pressRouter = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { name, params }: { name?: string; params?: object } = action.payload ?? {};
    const pressed =
      action.type === 'NAVIGATE' && params && state.routes.find((tab) => tab.name === name && tab.params === params);
    return pressed
      ? original.getStateForRouteFocus(state, pressed.key)
      : original.getStateForAction(state, action, options);
  },
});
