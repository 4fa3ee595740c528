import { reportCrash } from '../core/crash';
import { newDateTime } from '../core/helpers/dates';
import { notifications } from '../platform/notifications';
import { isCallLive } from './liveCalls';
import type { MeetingData } from './meeting';
import { forgetMeetingData, storeMeetingData } from './storedMeeting';

/** How long the phone rings. */
export const RING_MS = 60_000;

interface Ring {
  notificationId?: string;
  /** Undefined once the call has stopped ringing. */
  timer?: ReturnType<typeof setTimeout>;
}

/** The calls of this process, by the time when each began to ring. */
const rings = new Map<number, Ring>();
const watchers = new Set<() => void>();

const timeLeft = (since: number) => RING_MS - Math.abs(newDateTime() - since);

/**
 * Whether a call still rings. The clock only decides for calls of an earlier process, because it may be changed while a
 * call rings.
 */
export const isRinging = ({ ringsSince }: MeetingData) =>
  ringsSince !== undefined &&
  (rings.has(ringsSince) ? Boolean(rings.get(ringsSince)?.timer) : timeLeft(ringsSince) > 0);

function end(since: number) {
  clearTimeout(rings.get(since)?.timer);
  rings.set(since, {});
  void forgetMeetingData(({ ringsSince }) => ringsSince === since);
  for (const watcher of [...watchers]) watcher();
}

const idOf = ({ notificationId }: MeetingData) => (notificationId === undefined ? undefined : String(notificationId));

function follow(since: number, call: MeetingData) {
  if (rings.has(since)) return;
  rings.set(since, { notificationId: idOf(call), timer: setTimeout(() => end(since), timeLeft(since)) });
}

/** Starts the ringing time of a call. Stores the call, unless another one goes on: only one can be stored. */
export function startRing(call: MeetingData): MeetingData {
  const ringsSince = newDateTime();
  follow(ringsSince, call);
  if (!isCallLive()) storeMeetingData({ ...call, ringsSince });
  return { ...call, ringsSince };
}

/** Ends the ringing of a call that has been answered or can't be answered any more. */
export function endRing(call: MeetingData) {
  const id = idOf(call);
  if (id !== undefined) notifications.remove(id).catch(reportCrash);
  if (call.ringsSince !== undefined) end(call.ringsSince);
  // If the same call was announced twice, its ringing screen may still count from the first time.
  for (const [since, { notificationId }] of [...rings]) if (id !== undefined && notificationId === id) end(since);
}

export function endEveryRing() {
  for (const since of [...rings.keys()]) end(since);
  void forgetMeetingData(({ ringsSince }) => ringsSince !== undefined);
}

/** Runs once, as soon as the call no longer rings. The returned function cancels this. */
export function whenRingEnds(call: MeetingData, run: () => void): () => void {
  if (isRinging(call)) follow(Number(call.ringsSince), call);
  const watcher = () => {
    if (isRinging(call)) return;
    watchers.delete(watcher);
    run();
  };
  watchers.add(watcher);
  watcher();
  return () => void watchers.delete(watcher);
}
