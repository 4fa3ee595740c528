/** What belongs to the page itself or to this phone's files. No other application gets it. */
const isOwn = /^(about|blob|content|data|file|intent|javascript):/i;

/**
 * By "intent:REST#Intent;scheme=X;…;end" web pages open X:REST in another application on Android. The remaining parts, such
 * as one screen of that application or a page to show in its absence, are left out.
 */
export function readIntent(url: string): string {
  if (!/^intent:/i.test(url)) return url;
  const [, rest, scheme] = /^intent:(.*)#Intent;(?:[^#]*;)?scheme=([a-z][a-z\d+.-]*);/i.exec(url) ?? [];
  const address = `${scheme}:${rest}`;
  if (!scheme || isOwn.test(address)) throw new Error('No application opens this address.');
  return address;
}
