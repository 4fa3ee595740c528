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

/** The system's own call screen, which only iOS has. A VoIP push opens it before the application learns of the call. */
export interface SystemCall {
  /** Sets the call screen up for one call at a time, without video. */
  setup(appName: string): Promise<void>;
  /** Each event has only one handler. A new one replaces the earlier one. */
  on(event: SystemCallEvent, handler: (call: Partial<SystemCallId>) => void): void;
  off(event: SystemCallEvent): void;
  /** What the member did with this call before the application had handlers, in order. Given only once. */
  takeEarlyEvents(callUUID: string): Promise<('answerCall' | 'endCall')[]>;
  display(callUUID: string, callerName: string): void;
  /** Ends the call on the system's screen. A moment later this also causes an "endCall" event. */
  end(callUUID: string): void;
  endAll(): void;
  setMuted(callUUID: string, isMuted: boolean): void;
  setOnHold(callUUID: string, isHeld: boolean): void;
  backToForeground(): void;
}
