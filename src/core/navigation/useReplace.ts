import { StackActions, useRoute } from '@react-navigation/native';
import { type Routes, type StackRoutes, useStackNavigation } from './routes';

/**
 * Gives a function that replaces this screen, for example once an answer has come. If the member has closed the screen
 * by then, nothing happens.
 */
export function useReplace<Own extends StackRoutes = Routes>() {
  const navigation = useStackNavigation();
  const { key } = useRoute();
  return <Name extends keyof Own & string>(name: Name, params?: Own[Name]) => {
    const stack = navigation.getState();
    if (!stack.routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.replace(name, params), source: key, target: stack.key });
  };
}
