import { life, restart } from './life';
import type { Gesture, TrayEntry } from './trayEntry';
import { drawTray } from './trayView';

// Simulates the phone's notification tray. It is stored, since a phone's tray also stays when the application ends.

const KEY = 'played-tray';
export const PERMISSION_KEY = 'notifications:permission';

const listeners = new Set<(gesture: Gesture) => void>();
let expiry: ReturnType<typeof setTimeout> | undefined;

/** Newest first. */
export const trayEntries = (): TrayEntry[] => JSON.parse(localStorage.getItem(KEY) ?? '[]');

function refresh(hasNews = false) {
  const entries = trayEntries();
  clearTimeout(expiry);
  const [next] = entries.filter(({ expiresAt }) => expiresAt).sort((a, b) => Number(a.expiresAt) - Number(b.expiresAt));
  if (next) expiry = setTimeout(() => dismissInTray(next.id), Number(next.expiresAt) - Date.now());
  if (globalThis.document) drawTray(entries, hasNews, { press: pressInTray, dismiss: dismissInTray });
}

function keep(entries: TrayEntry[], hasNews?: boolean) {
  localStorage.setItem(KEY, JSON.stringify(entries));
  refresh(hasNews);
}

const without = (id: string) => trayEntries().filter((entry) => entry.id !== id);

export function addToTray(entry: TrayEntry) {
  if (localStorage.getItem(PERMISSION_KEY) === 'granted') keep([entry, ...without(entry.id)], true);
}

export const removeFromTray = (id: string) => keep(without(id));

export const emptyTray = () => keep([]);

function take(id: string): TrayEntry | undefined {
  const entry = trayEntries().find((candidate) => candidate.id === id);
  removeFromTray(id);
  return entry;
}

/** Removes a pressed notification from the tray. That of a ringing call stays, but no longer keeps the tray open. */
function open(id: string): TrayEntry | undefined {
  const entry = trayEntries().find((candidate) => candidate.id === id);
  if (!entry?.expiresAt) return take(id);
  keep(trayEntries().map((other) => (other.id === id ? { ...other, isOpened: true } : other)));
  return entry;
}

function report(gesture: Gesture) {
  for (const listener of listeners) listener(gesture);
}

/** Presses a notification, or its button with this title. */
export function pressInTray(id: string, button?: string) {
  const entry = button ? take(id) : open(id);
  if (!entry) return;
  const action = entry.actions?.find(({ title }) => title === button);
  const gesture: Gesture = {
    type: action ? 'actionPress' : 'press',
    entry,
    pressAction: (action ?? entry).pressAction,
  };
  const launches = !action || action.pressAction.launchActivity;
  if (life.isClosed && launches) restart({ launch: gesture });
  else report(gesture);
}

export function dismissInTray(id: string) {
  const entry = take(id);
  if (entry) report({ type: 'dismissed', entry });
}

export function watchTray(listener: (gesture: Gesture) => void): () => void {
  listeners.add(listener);
  refresh();
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) clearTimeout(expiry);
  };
}
