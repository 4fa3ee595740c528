import { differenceInMinutes, newDateTime } from '../core/helpers/dates';
import { keychain } from '../platform/keychain';
import { storage } from '../platform/storage';
import type { IdMeeting, MeetingData } from './meeting';

/** The call is stored in the keychain, because it contains the credentials of its video session. */
const CALL = '@notification_telecare';
const LATEST = '@latest_meeting';

interface LatestMeeting {
  idMeeting: IdMeeting;
  /** Epoch milliseconds. */
  timestamp: number;
}

let writes: Promise<unknown> = Promise.resolve();

/** Resolves once all changes up to now are stored or have failed. */
export const untilStored = () => writes;

/** Runs the changes one after the other, and ignores failures. */
function write(change: () => Promise<unknown>) {
  writes = writes.then(change).catch(() => undefined);
  return writes;
}

/**
 * What this process has last stored, as text, or null if it has removed it. A full phone can neither write to its keychain
 * nor remove anything there.
 */
let held: string | null | undefined;

function keep(text: string) {
  held = text;
  // Readable while the phone is locked, because a call may come then.
  return keychain.write({ userName: 'meeting', password: text }, CALL, { readable: 'afterFirstUnlock' });
}

function remove() {
  held = null;
  return keychain.remove(CALL);
}

export function storeMeetingData(data: MeetingData | string) {
  const text = typeof data === 'string' ? data : JSON.stringify(data);
  void write(() => keep(text));
}

async function readCall(): Promise<MeetingData | null> {
  const text = held === undefined ? (await keychain.read(CALL))?.password : held;
  return JSON.parse(text ?? 'null');
}

export const getStoredMeetingData = () => writes.then(readCall);

/** Removes the stored call if `isMeant` accepts it. Another call may have been stored since. */
export const forgetMeetingData = (isMeant: (call: MeetingData) => boolean) =>
  write(async () => {
    const call = await readCall();
    if (call && isMeant(call)) await remove();
  });

export function storeLatestMeeting(idMeeting: IdMeeting) {
  const latest: LatestMeeting = { idMeeting, timestamp: newDateTime() };
  void write(() => storage.setItem(LATEST, JSON.stringify(latest)));
}

export const removeLatestMeeting = () => write(() => storage.removeItem(LATEST));

export async function getStoredLatestMeeting(): Promise<LatestMeeting | null> {
  await writes;
  return JSON.parse((await storage.getItem(LATEST)) ?? 'null');
}

export async function getStoredLatestMeetingIfRecent(minutes = 15): Promise<IdMeeting | null> {
  const latest = await getStoredLatestMeeting().catch(() => null);
  return latest && differenceInMinutes(newDateTime(), latest.timestamp) <= minutes ? latest.idMeeting : null;
}

/** Removes a member's calls at the logout, so that the next member doesn't find them. */
export function clearStoredMeetings() {
  void write(remove);
  return removeLatestMeeting();
}
