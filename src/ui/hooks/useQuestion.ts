import { useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { type AlertContent, useAlert } from '../../core/alert';
import { isInFront } from '../../core/navigation/places';
import { useIsMounted } from './useIsMounted';

/**
 * Asks in the alert about the record that a screen shows. Once the member looks at something else, as after a
 * notification, the question's buttons only close it.
 */
export function useQuestion(record?: string | number) {
  const { key } = useRoute();
  const { show } = useAlert();
  const shown = useRef(record);
  const isMounted = useIsMounted();
  useLayoutEffect(() => {
    shown.current = record;
  });

  return useCallback(
    ({ buttons, ...question }: AlertContent) => {
      const asked = shown.current;
      const isStillShown = () => isMounted() && shown.current === asked && isInFront(key);
      const guarded = buttons?.map((button) => ({ ...button, onPress: () => isStillShown() && button.onPress?.() }));
      show({ ...question, buttons: guarded });
    },
    [key, show, isMounted],
  );
}
