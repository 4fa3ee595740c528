import { useNavigation } from '@react-navigation/native';

/** Goes back only if this screen is in front: otherwise another screen would close. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
