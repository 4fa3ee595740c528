/**
 * A script for pages in the browser version. It gives them the object by which they send messages on phones, and
 * reports each pressed link before that opens.
 */
const pageBridge = `(() => {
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
})();`;

export interface BridgeMessage {
  webPage: 'message' | 'navigate';
  text: string;
}

export const isBridgeMessage = (data: unknown): data is BridgeMessage =>
  typeof data === 'object' && data !== null && 'webPage' in data && 'text' in data;

const asScript = (code: string) => `<script>${code.replace(/<\/script/gi, '<\\/script')}</script>`;

/** The page's text, beginning with the bridge and the application's own script. */
export function withBridge(html: string, baseUrl?: string, script?: string): string {
  const base = baseUrl ? `<base href="${baseUrl.replace(/"/g, '&quot;')}">` : '';
  const start = base + asScript(pageBridge) + (script ? asScript(script) : '');
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (head) => head + start) : start + html;
}

/** "https://*" lets every page of that scheme load, "*" every page. */
export function isAllowed(originWhitelist: readonly string[], url: string): boolean {
  const origin = /^[a-z][a-z0-9+\-.]+:(\/\/)?[^/]*/i.exec(url)?.[0] ?? '';
  return originWhitelist.some((pattern) => {
    const parts = pattern.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
    return new RegExp(`^${parts.join('.*')}`).test(origin);
  });
}
