import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

/** iOS shows no refresh indicator on a list that is not on the screen yet. */
const IOS_DELAY = 100;

/** Refreshes a screen whenever the member comes back to it; not when it opens. */
export function useAutoRefreshOnFocus(onRefresh: () => unknown) {
  const navigation = useNavigation();
  const refresh = useEffectEvent(() => void onRefresh());

  useEffect(() => {
    let wasLeft = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopBlur = navigation.addListener('blur', () => {
      wasLeft = true;
    });
    const stopFocus = navigation.addListener('focus', () => {
      if (!wasLeft) return;
      wasLeft = false;
      if (Platform.OS === 'ios') timer = setTimeout(() => refresh(), IOS_DELAY);
      else refresh();
    });
    return () => {
      stopBlur();
      stopFocus();
      clearTimeout(timer);
    };
  }, [navigation]);
}
