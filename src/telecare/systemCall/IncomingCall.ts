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

/** Ignores failures of the system's call screen, because the member can do nothing about them. */
async function quietly(operation: () => unknown): Promise<void> {
  try {
    await operation();
  } catch {
    // The call goes on without the system's screen.
  }
}

/** Controls the system's call screen on iOS, for the call of the latest VoIP push. */
class IncomingCallService {
  meetingValues: MeetingData | null = null;
  /**
   * Stops watching how long the call rings. The system itself rings without a limit. After an answer its screen stays
   * until the member sees ours.
   */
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
      // If the call has woken the application, the session must be read first.
      await protectSession().catch(() => undefined);
      // Without a member our call screen doesn't open, so the system's is closed here. The server may still call a
      // member who has logged out.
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

  /**
   * Closes the system's screen without refusing the call: the handlers are removed before the system reports the end.
   */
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

  /** Handles an answer that the member gave before the application had started. */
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
