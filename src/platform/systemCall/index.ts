import type { SystemCall } from './types';

export type { SystemCallId } from './types';

const nothing = () => {};

/** Android rings by a notification. The library crashes there as soon as it is imported. */
export const systemCall: SystemCall = {
  setup: async () => {},
  on: nothing,
  off: nothing,
  takeEarlyEvent: async () => undefined,
  display: nothing,
  end: nothing,
  endAll: nothing,
  setMuted: nothing,
  setOnHold: nothing,
  backToForeground: nothing,
};
