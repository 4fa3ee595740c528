import { reportCrash } from '../core/crash';
import { newDateTime } from '../core/helpers/dates';
import { notifications } from '../platform/notifications';
import { isCallLive } from './liveCalls';
import type { MeetingData } from './meeting';
import { forgetMeetingData, storeMeetingData } from './storedMeeting';

/** How long the phone rings for a call. */
export const RING_MS = 60_000;

/** By when they began: a timer for each call that rings, and nothing for one that no longer does. */
const rings = new Map<number, ReturnType<typeof setTimeout> | undefined>();
const watchers = new Set<() => void>();

const timeLeft = (since: number) => RING_MS - Math.abs(newDateTime() - since);

/** Only what an earlier process has left is judged by the clock, which may have been set anew. */
export const isRinging = ({ ringsSince }: MeetingData) =>
  ringsSince !== undefined && (rings.has(ringsSince) ? Boolean(rings.get(ringsSince)) : timeLeft(ringsSince) > 0);

function end(since: number) {
  clearTimeout(rings.get(since));
  rings.set(since, undefined);
  void forgetMeetingData(({ ringsSince }) => ringsSince === since);
  for (const watcher of [...watchers]) watcher();
}

function follow(since: number) {
  if (!rings.has(since))
    rings.set(
      since,
      setTimeout(() => end(since), timeLeft(since)),
    );
}

/** The call rings from now on. It is stored, unless another one goes on: the way back to that one stays. */
export function startRing(call: MeetingData): MeetingData {
  const ringsSince = newDateTime();
  follow(ringsSince);
  if (!isCallLive()) storeMeetingData({ ...call, ringsSince });
  return { ...call, ringsSince };
}

/** The call has been answered, or nobody will answer it. */
export function endRing({ ringsSince, notificationId }: MeetingData) {
  if (notificationId !== undefined) notifications.remove(String(notificationId)).catch(reportCrash);
  if (ringsSince !== undefined) end(ringsSince);
}

export function endEveryRing() {
  for (const since of [...rings.keys()]) end(since);
  void forgetMeetingData(({ ringsSince }) => ringsSince !== undefined);
}

/** Runs once, as soon as the call no longer rings. The returned function ends the wait. */
export function whenRingEnds(call: MeetingData, run: () => void): () => void {
  if (isRinging(call)) follow(Number(call.ringsSince));
  const watcher = () => {
    if (isRinging(call)) return;
    watchers.delete(watcher);
    run();
  };
  watchers.add(watcher);
  watcher();
  return () => void watchers.delete(watcher);
}
