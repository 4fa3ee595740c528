import { isAllowed } from './bridge';
import type { PageRequest, WebPageProps } from './types';

const everyOrigin = ['http://*', 'https://*'];

/** Addresses of what a page contains or has made itself. */
const ownContent = ['about:*', 'data:*', 'blob:*', 'file:*'];

/**
 * Whether a view loads the address to which its page leads. Others, such as telephone numbers, would replace the page by
 * an error. `handOver` gets them, unless the page has asked for every origin.
 */
export function mayLoad(
  { originWhitelist = everyOrigin, onShouldStartLoadWithRequest }: WebPageProps,
  request: PageRequest,
  handOver: (url: string) => Promise<void>,
): boolean {
  if (!isAllowed([...originWhitelist, ...ownContent], request.url)) {
    handOver(request.url).catch(() => undefined);
    return false;
  }
  const isWanted = onShouldStartLoadWithRequest?.(request) ?? true;
  return isWanted && isAllowed([...everyOrigin, ...ownContent], request.url);
}
