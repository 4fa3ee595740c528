/**
 * What a page needs to talk to the browser version, as a script: messages to the application, scripts and messages from
 * it, and links that ask before they lead elsewhere. Pages that the application is given as text get it at once; a page
 * of a server includes it itself, from /webview-bridge.js.
 */
export const pageBridge = `(() => {
  if (window.ReactNativeWebView || window.parent === window) return;
  const send = (kind, text) => window.parent.postMessage({ webPage: kind, text }, '*');
  window.ReactNativeWebView = { postMessage: (text) => send('message', String(text)) };
  window.addEventListener('message', ({ source, data }) => {
    if (source === window.parent && data && data.webPage === 'script') (0, eval)(data.text);
  });
  document.addEventListener('click', (event) => {
    const link = event.target instanceof Element && event.target.closest('a[href]');
    if (!link || event.defaultPrevented || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    send('navigate', link.href);
  });
  send('ready', document.title);
})();`;

/** A message of the bridge. */
export interface BridgeMessage {
  webPage: 'message' | 'navigate' | 'ready';
  text: string;
}

export const isBridgeMessage = (data: unknown): data is BridgeMessage =>
  typeof data === 'object' && data !== null && 'webPage' in data && 'text' in data;

const asScript = (code: string) => `<script>${code.replace(/<\/script/gi, '<\\/script')}</script>`;

/** The page's text with the bridge and the application's own script before everything else in it. */
export const withBridge = (html: string, baseUrl?: string, script?: string): string => {
  const base = baseUrl ? `<base href="${baseUrl.replace(/"/g, '&quot;')}">` : '';
  const start = base + asScript(pageBridge) + (script ? asScript(script) : '');
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (head) => head + start) : start + html;
};

/** "https://*" lets every page of that scheme load, "*" every page. */
export const isAllowed = (originWhitelist: readonly string[], url: string): boolean => {
  const origin = /^[a-z][a-z0-9+\-.]+:(\/\/)?[^/]*/i.exec(url)?.[0] ?? '';
  return originWhitelist.some((pattern) => {
    const parts = pattern.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
    return new RegExp(`^${parts.join('.*')}`).test(origin);
  });
};
