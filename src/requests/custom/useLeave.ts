import { useNavigation } from '@react-navigation/native';

/** Goes back, but only if this screen is in front. Otherwise another screen would close. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
