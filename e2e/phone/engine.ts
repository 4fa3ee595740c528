import { type Context, createContext, runInContext } from 'node:vm';
import type { Device } from './device.ts';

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

/** An empty world for a bundle, with what Hermes has by itself and no more. */
export function createEngine({ os, clock }: Device): Context {
  // Without this, React Native installs a Promise of its own, which overflows the stack here.
  const HermesInternal = { hasPromise: () => true };
  const engine = createContext({ HermesInternal, TextEncoder, TextDecoder, atob, btoa });
  for (const name of os === 'ios' ? [...lacking, ...lackingOnIos] : lacking) runInContext(`delete ${name}`, engine);
  runInContext(followClock, engine)(() => clock.now);
  return engine;
}
