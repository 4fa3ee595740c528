import { useCallback } from 'react';
import { type AlertContent, useAlert } from '../../core/alert';
import { useStillShown } from './useStillShown';

/**
 * Asks in the alert about the record that a screen shows. Once the member looks at something else, as after a
 * notification, the question's buttons only close it.
 */
export function useQuestion(record?: string | number) {
  const { show } = useAlert();
  const remember = useStillShown(record);

  return useCallback(
    ({ buttons, ...question }: AlertContent) => {
      const isStillShown = remember();
      const guarded = buttons?.map((button) => ({ ...button, onPress: () => isStillShown() && button.onPress?.() }));
      show({ ...question, buttons: guarded });
    },
    [remember, show],
  );
}
