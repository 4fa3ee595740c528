/*
 * Plays the part of the system's call screen in a browser. Handlers are kept in a map shared with
 * the simulation, one for each event, and ringing, ending and uncovering are left to it.
 */
import { endSystemCall, ringSystemCall, systemCallHandlers } from '../browser/systemCall';
import { uncoverApplication } from '../browser/trayView';
import type { SystemCall } from './types';

export type { SystemCallId } from './types';

export const systemCall: SystemCall = {
  setup: async () => {},
  on: (event, handler) => void systemCallHandlers.set(event, handler),
  off: (event) => void systemCallHandlers.delete(event),
  // There are none: the simulated call screen waits until the application listens.
  takeEarlyEvents: async () => [],
  display: ringSystemCall,
  end: endSystemCall,
  endAll: () => endSystemCall(),
  // Calls the handler directly, before `setMuted` returns, with the id but without `isMuted`. If
  // none is set, nothing happens.
  setMuted: (callUUID) => systemCallHandlers.get('didPerformSetMutedCallAction')?.({ callUUID }),
  setOnHold: (callUUID) => systemCallHandlers.get('didToggleHoldCallAction')?.({ callUUID }),
  backToForeground: uncoverApplication,
};
