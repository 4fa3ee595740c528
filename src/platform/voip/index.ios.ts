import { requireNativeModule } from 'expo';
import library from 'react-native-voip-push-notification';
import type { Voip } from './types';

export type { VoipPush } from './types';

/**
 * At every subscription, such as after the next login, the library repeats the early events. Only the first time
 * counts.
 */
let hasToldEarly = false;

export const voip: Voip = {
  subscribe: ({ onToken, onPush, onEarlyPushes }) => {
    library.addEventListener('didLoadWithEvents', (events) => {
      if (hasToldEarly) return;
      hasToldEarly = true;
      onEarlyPushes(
        events.flatMap(({ name, data }) => (name === 'RNVoipPushRemoteNotificationReceivedEvent' ? data : [])),
      );
    });
    library.addEventListener('register', onToken);
    library.addEventListener('notification', onPush);
    return () => {
      for (const event of ['didLoadWithEvents', 'register', 'notification'] as const)
        library.removeEventListener(event);
    };
  },
  // Not the library's own registration: that would make the app delegate receive the pushes as well, which it can't.
  register: () => void requireNativeModule<{ registerVoipToken(): Promise<void> }>('CallSupport').registerVoipToken(),
  complete: (uuid) => library.onVoipNotificationCompleted(uuid),
};
