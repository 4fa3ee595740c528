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

/** The flag is false until it is verified, and is verified again on every return from the settings. */
export function useFullScreenIntent() {
  const [fullScreenPermission, setFullScreenPermission] = useState(false);
  useEffect(() => verify(setFullScreenPermission), []);
  useAppStateActions({ onForeground: () => verify(setFullScreenPermission) });
  return { fullScreenPermission, requestFullScreenIntent: fullScreenIntent.openFullScreenIntentSettings };
}
