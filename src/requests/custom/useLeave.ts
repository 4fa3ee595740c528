import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { closePlace, isInFront } from '../../core/navigation/places';
import { runOnce } from '../../core/navigation/service';

/**
 * Closes this screen, and only this one. In a tab it can't close: there it begins anew once the member has left it, and
 * shows nothing before the next visit. That isn't about the same task any more.
 */
export function useLeave() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const beginAnew = () => {
    const tab = navigation.getParent<NavigationProp<ParamListBase>>();
    if (tab?.getState().type === 'tab') tab.setParams({ idRegistro: undefined });
    closePlace(key);
  };
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    runOnce(beginAnew, () => !isInFront(key));
  };
}
