import { runInNewContext } from 'node:vm';
import { type Fake, kept } from '../device.ts';
import type { Phone } from '../phone.ts';
import type { View } from '../views.ts';
import { isForbidden } from './http.ts';

/** Whether the application lets each address load, by the number of the question. */
const decisions = kept(() => new Map<number, boolean>());

/** These sites lead back to plain http whoever asks them for https. */
export const withoutHttps = kept((): RegExp[] => []);

/** The pages behind and in each web view, by its tag. */
const histories = kept(() => new Map<number, string[]>());

/** No web view knows other kinds of addresses. */
const isLoadable = (url: string) => /^(https?|about|data|blob|file):/.test(url) && !isForbidden(url);

/** Without a host, iPhones take an address for that of a file. If it is none, the application ends. */
const endsIphones = (url: string) => /^(?!file:)[a-z][a-z\d+.-]*:(?!\/\/[^/?#])/i.test(url);

export const fake: Fake = (device) => ({
  sights: {
    RNCWebView: (now) => {
      const url = String(Object(now?.props.newSource).uri ?? '');
      if (device.os === 'ios' && endsIphones(url)) device.problems.push(`The page ${url} ends the application.`);
    },
  },
  turbo: {
    RNCWebViewModule: {
      shouldStartLoadWithLockIdentifier: (shouldStart: boolean, id: number) =>
        void decisions(device).set(id, shouldStart),
    },
  },
});

/** The first address to which the page's scripts go on from here. */
function findNext({ application }: Phone, { tag }: View, seen: number): string | undefined {
  const next: string[] = [];
  const page = { location: { assign: (url: string) => next.push(url) } };
  for (const command of application.screen.commands.slice(seen))
    if (command.tag === tag && command.name === 'injectJavaScript') runInNewContext(String(command.values[0]), page);
  return next[0];
}

/** A page has arrived. Its scripts run, and the application learns of it. */
async function show(phone: Phone, page: View, history: string[]) {
  histories(phone.device).set(page.tag, history);
  const url = history.at(-1);
  const state = { url, title: '', loading: false, canGoBack: history.length > 1, canGoForward: false };
  await phone.fire(page, 'onLoadingStart', { ...state, loading: true });
  const said: string[] = [];
  const window = {
    webkit: { messageHandlers: { ReactNativeWebView: { postMessage: (text: string) => said.push(text) } } },
    addEventListener: () => undefined,
  };
  runInNewContext(String(page.props.injectedJavaScriptBeforeContentLoaded ?? ''), { window });
  for (const data of said) await phone.fire(page, 'onMessage', { url, data });
  await phone.fire(page, 'onLoadingFinish', state);
}

/** The page goes back as often as the application has told it to. Returns where it is then. */
export async function follow(phone: Phone, page: View): Promise<string | undefined> {
  const { commands } = phone.application.screen;
  for (const command of commands.splice(0)) {
    const history = histories(phone.device).get(page.tag) ?? [];
    if (command.tag === page.tag && command.name === 'goBack' && history.length > 1)
      await show(phone, page, history.slice(0, -1));
  }
  return histories(phone.device).get(page.tag)?.at(-1);
}

/**
 * A link, a redirect or a frame asks the application for an address. Returns it if it may load, else the one to which the
 * page goes on, if any.
 */
export async function ask(phone: Phone, page: View, url: string, isTopFrame = true): Promise<string | undefined> {
  const { device, application } = phone;
  const lockIdentifier = decisions(device).size + 1;
  const seen = application.screen.commands.length;
  await phone.fire(page, 'onShouldStartLoadWithRequest', { url, isTopFrame, lockIdentifier });
  if (decisions(device).get(lockIdentifier)) return url;
  // Android reports the end of a load that was refused.
  if (device.os === 'android' && isTopFrame) await phone.fire(page, 'onLoadingFinish', { url });
  return findNext(phone, page, seen);
}

/** The same until the page has arrived. Returns where: nowhere if the application refuses. */
export async function lead(phone: Phone, page: View, url: string, isTopFrame = true): Promise<string | undefined> {
  const next = await ask(phone, page, url, isTopFrame);
  if (next !== url) return next && lead(phone, page, next);
  if (!isTopFrame) return url;
  if (!isLoadable(url)) {
    await phone.fire(page, 'onLoadingError', { url, code: -1, description: 'The address cannot be loaded.' });
    return 'an error page';
  }
  if (url.startsWith('https:') && withoutHttps(phone.device).some((site) => site.test(url)))
    return lead(phone, page, url.replace('https:', 'http:'));
  await show(phone, page, [...(histories(phone.device).get(page.tag) ?? []), url]);
  return url;
}
