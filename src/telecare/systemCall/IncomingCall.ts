import { type MeetingData, type PayloadMeeting, withoutAutorizacao } from '../../calls/meeting';
import { endEveryRing, startRing, whenRingEnds } from '../../calls/rings';
import { openCall, recusarMeetingCallKeep } from '../../calls/signalling';
import { appInfo } from '../../core/http';
import { hasValidUser } from '../../core/member/slice';
import { store } from '../../core/store';
import { type SystemCallId, systemCall } from '../../platform/systemCall';
import type { VoipPush } from '../../platform/voip';
import { protectSession } from '../../session/encryption';

type CallPush = Omit<VoipPush, 'payload'> & { payload?: PayloadMeeting };

const detached = [
  'answerCall',
  'endCall',
  'didPerformDTMFAction',
  'didReceiveStartCallAction',
  'didPerformSetMutedCallAction',
  'didToggleHoldCallAction',
] as const;

/** Runs at once. The member can do nothing about a failure of the system's screen, so none is shown. */
async function quietly(operation: () => unknown): Promise<void> {
  try {
    await operation();
  } catch {
    // The call goes on without that screen.
  }
}

/** Drives the system's call screen of iOS, for the call that the latest VoIP push has announced. */
class IncomingCallService {
  meetingValues: MeetingData | null = null;
  /** The system rings until somebody tells it to stop. An answered call keeps its screen until the member sees ours. */
  private stopFollowingRing = () => {};

  answerCall = () => {
    this.stopFollowingRing();
    void this.navigateCallScreen();
    this.removeEvents();
  };

  endCallByPrestador = () => {
    endEveryRing();
    this.closeNativeCallScreen();
  };

  configure = (push?: CallPush) => {
    if (push) this.hold(push);
    void this.setupCallKeep();
    this.setupEventListeners();
    if (push?.uuid) void this.catchUp(push.uuid);
  };

  setupCallKeep = () => quietly(() => systemCall.setup(appInfo.appName));

  setupEventListeners = () =>
    void quietly(() => {
      systemCall.on('didDisplayIncomingCall', this.onIncomingCallDisplayed);
      for (const event of detached) systemCall.on(event, this[event]);
    });

  removeEvents = () =>
    void quietly(() => {
      for (const event of detached) systemCall.off(event);
    });

  displayIncomingCall = ({ callerName, callUUID }: SystemCallId & { callerName: string }) =>
    quietly(() => systemCall.display(callUUID, callerName));

  navigateCallScreen = () =>
    quietly(async () => {
      // A call that wakes the application may be answered before the session is back.
      await protectSession().catch(() => undefined);
      // Otherwise our screen closes the system's. The server may go on calling a member who has left.
      if (!hasValidUser(store.getState())) return this.closeNativeCallScreen();
      await openCall('CallScreen', this.meetingValues ?? {});
    });

  didPerformDTMFAction = () => {};
  onIncomingCallDisplayed = () => {};
  didReceiveStartCallAction = () => {};
  didPerformSetMutedCallAction = () => {};
  didToggleHoldCallAction = () => {};

  endCall = ({ callUUID }: Partial<SystemCallId>) => {
    if (callUUID) void quietly(() => systemCall.end(callUUID));
    void this.reportRefusal();
    this.removeEvents();
  };

  /** The handlers are gone before the system confirms the end, so this is no refusal. */
  closeNativeCallScreen = () => {
    void quietly(systemCall.endAll);
    this.removeEvents();
  };

  endAllCall = async () => {
    this.closeNativeCallScreen();
    await this.reportRefusal();
  };

  backToForeground = () => quietly(systemCall.backToForeground);
  setOnMute = (callUUID: string, isMuted: boolean) => quietly(() => systemCall.setMuted(callUUID, isMuted));
  setOnHold = (callUUID: string, isHeld: boolean) => quietly(() => systemCall.setOnHold(callUUID, isHeld));

  private hold({ idr, idf, payload = {} }: CallPush) {
    const meeting = { ...payload.meeting, tipoMeeting: payload.tipoMeeting, ocorrencia: payload.ocorrencia };
    this.meetingValues = startRing({
      idRegistro: idr,
      idFuncionalidade: idf,
      ...withoutAutorizacao(payload),
      meeting,
    });
    this.stopFollowingRing();
    this.stopFollowingRing = whenRingEnds(this.meetingValues, this.closeNativeCallScreen);
  }

  /** A closed application starts while the phone rings, and the member may be quicker. */
  private catchUp(callUUID: string) {
    return quietly(async () => {
      const event = await systemCall.takeEarlyEvent(callUUID);
      if (event) this[event]({ callUUID });
    });
  }

  private async reportRefusal() {
    if (this.meetingValues) await recusarMeetingCallKeep(this.meetingValues);
  }
}

export const IncomingCall = new IncomingCallService();
