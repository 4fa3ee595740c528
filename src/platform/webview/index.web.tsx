import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { links } from '../links/index.web';
import { isAllowed, isBridgeMessage, withBridge } from './bridge';
import type { PageHandle, PageSource, PageState, WebPageProps } from './types';

export type { PageEvent, PageHandle, PageSource, PageState, WebPageProps } from './types';

const everyOrigin = ['http://*', 'https://*'];
const addressOf = (source?: PageSource) => (source && 'uri' in source ? source.uri : 'about:blank');

/**
 * A frame. One that shows a text is cut off from the application's storage, as a phone's web view is. What leads to
 * another page is only noticed where the page carries the bridge.
 */
export const WebPage = ({ ref, source, ...props }: WebPageProps & { ref?: Ref<PageHandle> }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const start = source && 'html' in source ? source.html : addressOf(source);
  const [history, setHistory] = useState<{ start: string; visited: readonly string[] }>({ start, visited: [] });
  const [loads, setLoads] = useState(0);
  // Another source begins a history of its own.
  const visited = history.start === start ? history.visited : [];
  const setVisited = (pages: readonly string[]) => setHistory({ start, visited: pages });
  const address = visited.at(-1) ?? addressOf(source);
  const html = !visited.length && source && 'html' in source ? source : undefined;

  const toPage = (message: unknown) => frame.current?.contentWindow?.postMessage(message, '*');
  const run = (script?: string) => script && toPage({ webPage: 'script', text: script });
  const stateOf = (url: string, loading: boolean): PageState => ({
    url,
    title: '',
    loading,
    canGoBack: visited.length > 0,
    canGoForward: false,
  });

  useImperativeHandle(ref, () => ({
    injectJavaScript: run,
    postMessage: toPage,
    reload: () => setLoads(loads + 1),
    goBack: () => setVisited(visited.slice(0, -1)),
    stopLoading: () => undefined,
  }));

  const navigate = (url: string) => {
    if (!isAllowed(props.originWhitelist ?? everyOrigin, url)) links.open(url).catch(() => undefined);
    else if (props.onShouldStartLoadWithRequest?.(stateOf(url, true)) ?? true) setVisited([...visited, url]);
  };

  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent<unknown>) => {
      if (sender !== frame.current?.contentWindow || !isBridgeMessage(data)) return;
      if (data.webPage === 'message') props.onMessage?.({ nativeEvent: { data: data.text, url: address } });
      if (data.webPage === 'navigate') navigate(data.text);
      if (data.webPage === 'ready' && !html) run(props.injectedJavaScriptBeforeContentLoaded);
    };
    globalThis.addEventListener?.('message', receive);
    return () => globalThis.removeEventListener?.('message', receive);
  });

  const finish = () => {
    run(props.injectedJavaScript);
    const event = { nativeEvent: stateOf(address, false) };
    props.onLoadProgress?.({ nativeEvent: { progress: 1 } });
    props.onNavigationStateChange?.(event.nativeEvent);
    props.onLoad?.(event);
    props.onLoadEnd?.(event);
  };

  return (
    <View style={[styles.fill, props.containerStyle]}>
      <View style={[styles.fill, props.style]}>
        <iframe
          key={`${address} ${loads}`}
          ref={frame}
          title="Página"
          src={html ? undefined : address}
          srcDoc={html && withBridge(html.html, html.baseUrl, props.injectedJavaScriptBeforeContentLoaded)}
          sandbox={`allow-scripts allow-forms allow-modals allow-popups allow-downloads${html ? '' : ' allow-same-origin'}`}
          allow="autoplay; encrypted-media; fullscreen"
          scrolling={props.scrollEnabled === false ? 'no' : undefined}
          onLoad={finish}
          style={{ border: 'none', flex: 1, width: '100%' }}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
