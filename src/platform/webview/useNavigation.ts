import { type RefObject, useRef } from 'react';
import { toSecure } from '../http/toSecure';
import { links } from '../links';
import { mayLoad } from './mayLoad';
import type { PageHandle, PageRequest, WebPageProps } from './types';

/** Keeps a view to addresses that it can load, and leads it to https where a page, a link or a redirect says http. */
export function useNavigation(props: WebPageProps, page: RefObject<PageHandle | null>) {
  const first = props.source && 'uri' in props.source ? toSecure(props.source.uri) : undefined;
  const replaced = useRef<string>(undefined);

  const mayStart = (request: PageRequest) => {
    const { url, isTopFrame } = request;
    // iOS also asks about the first page. If that were refused, nobody would learn that it can't load.
    if (url === first) return true;
    if (!mayLoad(props, request, links.open)) return false;
    const better = toSecure(url);
    // A site that leads back to http has no https. Then the view reports the failure.
    if (!isTopFrame || better === url || replaced.current === url) return true;
    replaced.current = url;
    page.current?.injectJavaScript(`location.assign(${JSON.stringify(better)});`);
    return false;
  };

  const onLoadEnd: WebPageProps['onLoadEnd'] = (event) => {
    // Android also reports the end of a load that was refused.
    if (event.nativeEvent.url !== replaced.current) replaced.current = undefined;
    props.onLoadEnd?.(event);
  };
  return { source: first ? { ...props.source, uri: first } : props.source, mayStart, onLoadEnd };
}
