import type { SystemCall } from './types';

export type { SystemCallId } from './types';

const nothing = () => {};

/**
 * On Android a notification rings instead. The library must not be imported there, since that crashes the application.
 */
export const systemCall: SystemCall = {
  setup: async () => {},
  on: nothing,
  off: nothing,
  takeEarlyEvents: async () => [],
  display: nothing,
  end: nothing,
  endAll: nothing,
  setMuted: nothing,
  setOnHold: nothing,
  backToForeground: nothing,
};
