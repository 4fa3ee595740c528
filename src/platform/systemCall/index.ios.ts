/*
 * Connects the application to the iOS call screen through react-native-callkeep. After `setup`,
 * handlers set with `on` hear what the member does there; what happened earlier is fetched with
 * `takeEarlyEvents`. The other methods pass requests on to the library.
 */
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

const ios = {
  supportsVideo: false,
  maximumCallGroups: '1',
  maximumCallsPerCallGroup: '1',
  // As `VoipReceiver.swift` reports them. For another kind the system's "Vídeo" only unlocks the phone.
  handleType: 'generic',
} as const;

/**
 * Early events carry the library's native names; these are the names that `on` takes for the same
 * actions.
 */
const actions = { RNCallKeepPerformAnswerCallAction: 'answerCall', RNCallKeepPerformEndCallAction: 'endCall' } as const;

const isAction = (name: string): name is keyof typeof actions => name in actions;

async function takeEarlyEvents(uuid: string) {
  const events = await library.getInitialEvents();
  // Empties the whole list, including events of other calls, so they can't be handled twice.
  library.clearInitialEvents();
  // The library's ids are in lower case.
  return events.flatMap(({ name, data }) =>
    isAction(name) && Object(data).callUUID === uuid.toLowerCase() ? [actions[name]] : [],
  );
}

export const systemCall: SystemCall = {
  setup: async (appName) => {
    await library.setup({ ios: { ...ios, appName }, android });
  },
  on: (event, handler) => {
    // Without this, the earlier handler could go on running beside the new one.
    library.removeEventListener(event);
    library.addEventListener(event, handler);
  },
  off: (event) => library.removeEventListener(event),
  takeEarlyEvents,
  // The name is passed twice: as the caller's handle and as the name to show.
  display: (uuid, callerName) => library.displayIncomingCall(uuid, callerName, callerName, 'number', true),
  end: (uuid) => library.endCall(uuid),
  endAll: () => library.endAllCalls(),
  setMuted: (uuid, isMuted) => library.setMutedCall(uuid, isMuted),
  setOnHold: (uuid, isHeld) => library.setOnHold(uuid, isHeld),
  backToForeground: () => library.backToForeground(),
};
