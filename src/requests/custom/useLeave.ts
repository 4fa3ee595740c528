import { useNavigation, useRoute } from '@react-navigation/native';
import { closePlace, isInFront } from '../../core/navigation/places';
import { runOnce } from '../../core/navigation/service';

/**
 * Closes this screen, and only this one. In a tab it can't close: there it begins anew once the member has left it, and
 * shows nothing before the next visit.
 */
export function useLeave() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    runOnce(
      () => closePlace(key),
      () => !isInFront(key),
    );
  };
}
