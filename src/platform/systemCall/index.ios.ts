import library from 'react-native-callkeep';
import type { SystemCall } from './types';

export type { SystemCallId } from './types';

const android = {
  alertTitle: 'Permissions required',
  alertDescription: 'This application needs to access your phone accounts',
  cancelButton: 'Cancel',
  okButton: 'Ok',
  additionalPermissions: [],
};

async function takeEarlyEvent(uuid: string) {
  const events = await library.getInitialEvents();
  library.clearInitialEvents();
  // The library's ids are in lower case.
  const happened = (event: string) =>
    events.some(({ name, data }) => name === event && Object(data).callUUID === uuid.toLowerCase());
  if (happened('RNCallKeepPerformEndCallAction')) return 'endCall';
  return happened('RNCallKeepPerformAnswerCallAction') ? 'answerCall' : undefined;
}

export const systemCall: SystemCall = {
  setup: async (appName) => {
    const ios = { appName, supportsVideo: false, maximumCallGroups: '1', maximumCallsPerCallGroup: '1' };
    await library.setup({ ios, android });
  },
  on: (event, handler) => {
    library.removeEventListener(event);
    library.addEventListener(event, handler);
  },
  off: (event) => library.removeEventListener(event),
  takeEarlyEvent,
  display: (uuid, callerName) => library.displayIncomingCall(uuid, callerName, callerName, 'number', true),
  end: (uuid) => library.endCall(uuid),
  endAll: () => library.endAllCalls(),
  setMuted: (uuid, isMuted) => library.setMutedCall(uuid, isMuted),
  setOnHold: (uuid, isHeld) => library.setOnHold(uuid, isHeld),
  backToForeground: () => library.backToForeground(),
};
