import { reportCrash } from '../core/crash';
import { newDateTime } from '../core/helpers/dates';
import { notifications } from '../platform/notifications';
import { isCallLive } from './liveCalls';
import type { MeetingData } from './meeting';
import { forgetMeetingData, storeMeetingData } from './storedMeeting';

/** How long the phone rings for a call. */
export const RING_MS = 60_000;

/** By the time when a call began to ring: its timer, or `undefined` once it has stopped. */
const rings = new Map<number, ReturnType<typeof setTimeout> | undefined>();
const watchers = new Set<() => void>();

const timeLeft = (since: number) => RING_MS - Math.abs(newDateTime() - since);

/** The clock may be changed while a call rings, so it decides only about the calls of an earlier process. */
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

/** The call rings from now on. It is stored unless another call goes on, since only one can be stored. */
export function startRing(call: MeetingData): MeetingData {
  const ringsSince = newDateTime();
  follow(ringsSince);
  if (!isCallLive()) storeMeetingData({ ...call, ringsSince });
  return { ...call, ringsSince };
}

/** For a call that has been answered, or that nobody will answer. */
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
