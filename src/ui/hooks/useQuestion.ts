import { useCallback } from 'react';
import { type AlertContent, useAlert } from '../../core/alert';
import { useStillShown } from './useStillShown';

/**
 * Shows a question about the current record in the alert. If the screen shows something else by the time of the answer,
 * for example after a notification, the buttons only close the alert.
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
