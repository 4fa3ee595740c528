import { type RefObject, useMemo, useRef } from 'react';
import { toSecure } from '../http/toSecure';
import { links } from '../links';
import { mayLoad } from './mayLoad';
import type { PageHandle, PageRequest, WebPageProps } from './types';

/** A site that has no https leads back to http each time. After so many attempts the view reports that it can't load. */
const MOST_ATTEMPTS = 10;

/** In a page that is given as a text: what stands before the address of a picture, a frame or a script, and the address. */
const contents = /\b(src\s*=\s*["']?|url\(["']?)(http:[^"'\s>)]*)/gi;

const toSecureText = (html: string) => html.replace(contents, (_, before, address) => before + toSecure(address));

/** Keeps a view to addresses that it can load, and leads it to https where a page, a link or a redirect says http. */
export function useNavigation(props: WebPageProps, page: RefObject<PageHandle | null>) {
  const given = props.source;
  const text = given && 'html' in given ? given.html : '';
  // Once for each text, because a card is drawn often, and its text may contain large pictures.
  const html = useMemo(() => toSecureText(text), [text]);
  const first = given && 'uri' in given ? toSecure(given.uri) : undefined;
  const source = given && (first === undefined ? { ...given, html } : { ...given, uri: first });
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
  return { source, mayStart, onLoadEnd };
}
