import { type RefObject, useRef } from 'react';
import { toSecure } from '../http/toSecure';
import { links } from '../links';
import { mayLoad } from './mayLoad';
import type { PageHandle, PageRequest, WebPageProps } from './types';

/** A site that has no https leads back to http each time. After so many attempts the view reports that it can't load. */
const MOST_ATTEMPTS = 10;

/** Keeps a view to addresses that it can load, and leads it to https where a page, a link or a redirect says http. */
export function useNavigation(props: WebPageProps, page: RefObject<PageHandle | null>) {
  const first = props.source && 'uri' in props.source ? toSecure(props.source.uri) : undefined;
  const attempts = useRef(0);

  const mayStart = (request: PageRequest) => {
    const { url, isTopFrame } = request;
    // iOS also asks about the first page. If that were refused, nobody would learn that it can't load.
    if (url === first) return true;
    if (!mayLoad(props, request, links.open)) return false;
    const better = toSecure(url);
    if (!isTopFrame || better === url) return true;
    attempts.current += 1;
    if (attempts.current > MOST_ATTEMPTS) return true;
    page.current?.injectJavaScript(`location.assign(${JSON.stringify(better)});`);
    return false;
  };

  const onLoadEnd: WebPageProps['onLoadEnd'] = (event) => {
    // Android also reports the end of a load that was refused.
    if (toSecure(event.nativeEvent.url) === event.nativeEvent.url) attempts.current = 0;
    props.onLoadEnd?.(event);
  };
  return { source: first ? { ...props.source, uri: first } : props.source, mayStart, onLoadEnd };
}
