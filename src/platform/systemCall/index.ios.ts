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

const actions = { RNCallKeepPerformAnswerCallAction: 'answerCall', RNCallKeepPerformEndCallAction: 'endCall' } as const;

const isAction = (name: string): name is keyof typeof actions => name in actions;

async function takeEarlyEvents(uuid: string) {
  const events = await library.getInitialEvents();
  library.clearInitialEvents();
  // The library's ids are in lower case.
  return events.flatMap(({ name, data }) =>
    isAction(name) && Object(data).callUUID === uuid.toLowerCase() ? [actions[name]] : [],
  );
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
  takeEarlyEvents,
  display: (uuid, callerName) => library.displayIncomingCall(uuid, callerName, callerName, 'number', true),
  end: (uuid) => library.endCall(uuid),
  endAll: () => library.endAllCalls(),
  setMuted: (uuid, isMuted) => library.setMutedCall(uuid, isMuted),
  setOnHold: (uuid, isHeld) => library.setOnHold(uuid, isHeld),
  backToForeground: () => library.backToForeground(),
};
