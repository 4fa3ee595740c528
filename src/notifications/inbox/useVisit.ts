import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useAppStateActions } from '../../ui/hooks';
import { clearBadges, refresh, reportAllRead } from './actions';

/** New messages stay marked for a whole visit. They count as read at its end, if the list was shown during it. */
export function useVisit(showsList: boolean) {
  const navigation = useNavigation();
  const hasShownList = useRef(false);

  useFocusEffect(
    useCallback(() => {
      refresh();
      clearBadges();
      return () => {
        clearBadges();
        if (hasShownList.current) reportAllRead();
        hasShownList.current = false;
      };
    }, []),
  );

  useFocusEffect(
    useCallback(() => {
      if (showsList) hasShownList.current = true;
    }, [showsList]),
  );

  useAppStateActions({
    onForeground: () => {
      if (navigation.isFocused()) clearBadges();
    },
  });
}
