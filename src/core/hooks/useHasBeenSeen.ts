import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** For tabs that load nothing before the first visit: all tabs are drawn together. */
export function useHasBeenSeen() {
  const [isSeen, setSeen] = useState(false);
  useFocusEffect(useCallback(() => setSeen(true), []));
  return isSeen;
}
