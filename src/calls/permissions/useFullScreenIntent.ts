import { useEffect, useState } from 'react';
import { reportCrash } from '../../core/crash';
import { fullScreen } from '../../platform/fullScreen';
import { useAppStateActions } from '../../ui/hooks';

export const fullScreenIntent = {
  canUseFullScreenIntent: fullScreen.isAllowed,
  openFullScreenIntentSettings: fullScreen.openSettings,
};

const verify = (report: (isAllowed: boolean) => void) =>
  void fullScreenIntent.canUseFullScreenIntent().then(report, reportCrash);

/**
 * Whether the full-screen permission is granted. False until it has been checked, which is repeated on each return to
 * the application.
 */
export function useFullScreenIntent() {
  const [fullScreenPermission, setFullScreenPermission] = useState(false);
  useEffect(() => verify(setFullScreenPermission), []);
  useAppStateActions({ onForeground: () => verify(setFullScreenPermission) });
  return { fullScreenPermission, requestFullScreenIntent: fullScreenIntent.openFullScreenIntentSettings };
}
