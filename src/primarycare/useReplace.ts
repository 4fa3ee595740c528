import { StackActions, useRoute } from '@react-navigation/native';
import { type APSRoutes, useAPSNavigation } from './routes';

/** Replaces this screen once an answer has come. If the member has closed it by then, no other is replaced instead. */
export function useReplace() {
  const navigation = useAPSNavigation();
  const { key } = useRoute();
  return <Name extends keyof APSRoutes>(name: Name, params?: APSRoutes[Name]) => {
    const stack = navigation.getState();
    if (!stack.routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.replace(name, params), source: key, target: stack.key });
  };
}
