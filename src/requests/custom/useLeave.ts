import { useNavigation } from '@react-navigation/native';

/** Goes back, unless the member is elsewhere by now: then it would close the screen that they are on. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
