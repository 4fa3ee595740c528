import { type RefObject, useRef } from 'react';
import { toSecure } from '../http/toSecure';
import { links } from '../links';
import { mayLoad } from './mayLoad';
import type { PageHandle, PageRequest, PageSource, WebPageProps } from './types';

const secure = (source: PageSource): PageSource =>
  'uri' in source
    ? { ...source, uri: toSecure(source.uri) }
    : { ...source, baseUrl: source.baseUrl && toSecure(source.baseUrl) };

/** Keeps a view to addresses that it can load, and leads it to https where a page, a link or a redirect says http. */
export function useNavigation(props: WebPageProps, page: RefObject<PageHandle | null>) {
  const source = props.source && secure(props.source);
  const replaced = useRef<string>(undefined);

  const mayStart = (request: PageRequest) => {
    const { url, isTopFrame } = request;
    // iOS also asks about the first page. If that were refused, nobody would learn that it can't load.
    if (source && 'uri' in source && url === source.uri) return true;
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
  return { source, mayStart, onLoadEnd };
}
