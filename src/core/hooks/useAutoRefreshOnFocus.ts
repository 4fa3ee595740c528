import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

/** iOS doesn't show the refresh indicator of a list that isn't on the screen yet. */
const IOS_DELAY = 100;

/** Refreshes a screen each time the member returns to it, but not when it opens. */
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
