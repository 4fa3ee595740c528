export interface SystemCallId {
  callUUID: string;
}

export type SystemCallEvent =
  | 'answerCall'
  | 'endCall'
  | 'didDisplayIncomingCall'
  | 'didPerformDTMFAction'
  | 'didReceiveStartCallAction'
  | 'didPerformSetMutedCallAction'
  | 'didToggleHoldCallAction';

/** The system's own call screen. iOS alone has it; a VoIP push raises it before the application hears of the call. */
export interface SystemCall {
  /** For one call at a time, without video. */
  setup(appName: string): Promise<void>;
  /** An event has one handler: a new one takes the earlier one's place. */
  on(event: SystemCallEvent, handler: (call: Partial<SystemCallId>) => void): void;
  off(event: SystemCallEvent): void;
  /** What the member did with this call before anybody listened. It is told once. */
  takeEarlyEvent(callUUID: string): Promise<'answerCall' | 'endCall' | undefined>;
  display(callUUID: string, callerName: string): void;
  /** A call that the application ends comes back as "endCall" too, a moment later. */
  end(callUUID: string): void;
  endAll(): void;
  setMuted(callUUID: string, isMuted: boolean): void;
  setOnHold(callUUID: string, isHeld: boolean): void;
  backToForeground(): void;
}
