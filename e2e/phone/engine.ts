import { type Context, createContext, runInContext } from 'node:vm';
import { type Device, kept } from './device.ts';

/** What Node has and the phones' engine lacks. */
const lacking = [
  'globalThis.console',
  'globalThis.WebAssembly',
  'Array.prototype.toSorted',
  'Array.fromAsync',
  'RegExp.escape',
  ...['fromBase64', 'fromHex', 'prototype.toBase64', 'prototype.toHex'].map((name) => `Uint8Array.${name}`),
  ...['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'].map(
    (name) => `Intl.${name}`,
  ),
];
const lackingOnIos = ['Intl.NumberFormat.prototype.formatToParts'];

const followClock = `(now) => {
  Date.now = now;
  globalThis.Date = new Proxy(Date, {
    construct: (Real, values, kind) => Reflect.construct(Real, values.length > 0 ? values : [now()], kind),
  });
}`;

/** How far the member has flown, in time zones. */
export const flight = kept(() => ({ hoursWest: 0 }));

/**
 * The phones' engine remembers which hour it is in the spans of time that it was last asked for. Only for another span does
 * it look at the phone's time zone, and it takes a new one over at the next question.
 */
const keepZone = `(flight) => {
  const { getHours } = Date.prototype;
  const known = new Set();
  let { hoursWest } = flight;
  let isOld = false;
  Date.prototype.getHours = function () {
    if (isOld) {
      known.clear();
      hoursWest = flight.hoursWest;
    }
    const span = Math.floor(this / 3456e6);
    isOld = !known.has(span) && hoursWest !== flight.hoursWest;
    known.add(span);
    if (known.size > 32) known.delete(known.values().next().value);
    return getHours.call(new Date(this - hoursWest * 36e5));
  };
}`;

/** An empty world for a bundle, with what Hermes has by itself and no more. */
export function createEngine(device: Device): Context {
  const { os, clock } = device;
  // Without this, React Native installs a Promise of its own, which overflows the stack here.
  const HermesInternal = { hasPromise: () => true };
  const engine = createContext({ HermesInternal, TextEncoder, TextDecoder, atob, btoa });
  for (const name of os === 'ios' ? [...lacking, ...lackingOnIos] : lacking) runInContext(`delete ${name}`, engine);
  runInContext(followClock, engine)(() => clock.now);
  runInContext(keepZone, engine)(flight(device));
  return engine;
}
