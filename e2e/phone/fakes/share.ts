import type { Fake } from '../device.ts';

/** How long the member looks at a share sheet. */
const LOOK_MS = 2000;

export const fake: Fake = ({ os, clock }, { emit, error }) => {
  const isAndroid = os === 'android';
  let isOpen = false;

  /** On Android the sheet covers the application as another one does. Its end is reported before the return. */
  async function shareAsync() {
    if (isAndroid && isOpen) throw error('ERR_SHARING_IN_PROGRESS', 'Another share request is being processed now.');
    isOpen = true;
    if (isAndroid) emit('appStateDidChange', { app_state: 'background' });
    await new Promise<void>((resolve) => clock.after(LOOK_MS, resolve));
    isOpen = false;
    if (isAndroid) clock.after(0, () => emit('appStateDidChange', { app_state: 'active' }));
  }

  return {
    expo: { ExpoSharing: { shareAsync } },
    turbo: { ShareModule: { share: async () => ({ action: 'sharedAction' }) } },
  };
};
