import { reportCrash } from '../core/crash';
import { newDateTime } from '../core/helpers/dates';
import { notifications, type ShownNotification } from '../platform/notifications';
import { isCallLive } from './liveCalls';
import type { MeetingData } from './meeting';
import { forgetMeetingData, storeMeetingData } from './storedMeeting';

/** How long the phone rings. */
export const RING_MS = 60_000;

interface Ring {
  call: MeetingData;
  timer: ReturnType<typeof setTimeout>;
}

/** The calls of this process, by the time when each began to ring. Undefined once one has stopped. */
const rings = new Map<number, Ring | undefined>();
const watchers = new Set<() => void>();

const timeLeft = (since: number) => RING_MS - Math.abs(newDateTime() - since);

/**
 * Whether a call still rings. The clock only decides for calls of an earlier process, because it may be changed while a
 * call rings.
 */
export const isRinging = ({ ringsSince }: MeetingData) =>
  ringsSince !== undefined && (rings.has(ringsSince) ? rings.get(ringsSince) !== undefined : timeLeft(ringsSince) > 0);

function end(since: number) {
  clearTimeout(rings.get(since)?.timer);
  rings.set(since, undefined);
  void forgetMeetingData(({ ringsSince }) => ringsSince === since);
  for (const watcher of [...watchers]) watcher();
}

function follow(since: number, call: MeetingData) {
  if (!rings.has(since)) rings.set(since, { call, timer: setTimeout(() => end(since), timeLeft(since)) });
}

/** Starts the ringing time of a call. Stores the call, unless another one goes on: only one can be stored. */
export function startRing(call: MeetingData): MeetingData {
  let ringsSince = newDateTime();
  while (rings.has(ringsSince)) ringsSince++;
  const ringing = { ...call, ringsSince };
  follow(ringsSince, ringing);
  if (!isCallLive()) storeMeetingData(ringing);
  return ringing;
}

const idOf = ({ meeting }: MeetingData) => String(meeting?.idMeeting);

/** Android goes on showing the notifications of a process that has ended, as after a refused call. */
async function removeLeftNotifications(idMeeting: string) {
  const shown: (ShownNotification & { data?: MeetingData })[] = await notifications.displayed();
  const ringing = shown.filter(({ data }) => data?.meeting && idOf(data) === idMeeting);
  await Promise.all(ringing.map(({ id }) => id && notifications.remove(id)));
}

/**
 * Ends the ringing of a call that has been answered or can't be answered any more, and of all earlier calls to its
 * meeting: the professional may have called twice, or while the member was entering by the waiting room.
 */
export function endRing(call: MeetingData) {
  const others = [...rings.values()].flatMap((ring) => (ring && idOf(ring.call) === idOf(call) ? ring.call : []));
  for (const { notificationId, ringsSince } of [call, ...others]) {
    if (notificationId !== undefined) notifications.remove(String(notificationId)).catch(reportCrash);
    if (ringsSince !== undefined) end(ringsSince);
  }
  removeLeftNotifications(idOf(call)).catch(reportCrash);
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
