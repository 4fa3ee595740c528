import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { closePlace, isInFront } from '../../core/navigation/places';
import { runOnce } from '../../core/navigation/service';

/**
 * Closes this screen, and only this one. In a tab it can't close: there it begins anew once the member has left it, and
 * shows nothing before the next visit. That isn't about the same task any more.
 */
export function useCloseScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key, params } = useRoute();
  const beginAnew = () => {
    const tab = navigation.getParent<NavigationProp<ParamListBase>>();
    const isAlone = navigation.getState().routes.every((route) => route.key === key);
    // With its other parameters, what a notification has opened there would open again.
    if (isAlone && tab?.getState().type === 'tab')
      tab.replaceParams({ idFuncionalidade: Object(params).idFuncionalidade });
    closePlace(key);
  };
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    runOnce(beginAnew, () => !isInFront(key));
  };
}
