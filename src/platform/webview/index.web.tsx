import {
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { links } from '../links/index.web';
import { type BridgeMessage, isBridgeMessage, withBridge } from './bridge';
import { isDownload } from './isDownload.web';
import { mayLoad } from './mayLoad';
import { unreachable } from './texts';
import type { PageSource, PageState, PageViewProps } from './types';
import { usePageText } from './usePageText.web';

export { unreachable } from './texts';
export type { PageHandle, PageSource, WebPageProps } from './types';

const emptyPage: PageSource = { uri: 'about:blank' };
const permissions = 'allow-scripts allow-forms allow-modals allow-popups allow-downloads';

const renderSpinner = () => <ActivityIndicator aria-label="Carregando" style={StyleSheet.absoluteFill} />;

/** The pages opened by links since the first page. A new source starts a new history. */
function useHistory(source: PageSource) {
  const start = 'html' in source ? source.html : source.uri;
  const [history, setHistory] = useState<{ start: string; visited: readonly string[] }>({ start, visited: [] });
  const visited = history.start === start ? history.visited : [];
  const last = visited.at(-1);
  return {
    page: last === undefined ? source : { uri: last },
    canGoBack: visited.length > 0,
    push: (url: string) => setHistory({ start, visited: [...visited, url] }),
    back: () => setHistory({ start, visited: visited.slice(0, -1) }),
  };
}

/** Receives the messages of the page in the frame. */
function useBridge(frame: RefObject<HTMLIFrameElement | null>, onMessage: (message: BridgeMessage) => void) {
  const receive = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    if (frame.current && source === frame.current.contentWindow && isBridgeMessage(data)) onMessage(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent<unknown>) => receive(event);
    globalThis.addEventListener?.('message', listen);
    return () => globalThis.removeEventListener?.('message', listen);
  }, []);
}

/** Shows the page in a frame that can't read the application's storage, like a phone's web view. */
export function WebPage({ ref, source = emptyPage, ...props }: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loads, setLoads] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  const { page, canGoBack, push, back } = useHistory(source);
  const answer = usePageText(page, loads);
  const isUnreachable = answer === 'unreachable';
  const text = isUnreachable ? undefined : answer;
  const url = 'uri' in page ? page.uri : (page.baseUrl ?? 'about:blank');

  const toPage = (message: unknown) => frame.current?.contentWindow?.postMessage(message, '*');
  const run = (script: string) => toPage({ webPage: 'script', text: script });
  const stateOf = (address: string, loading: boolean): PageState => ({
    url: address,
    title: '',
    loading,
    canGoBack,
    canGoForward: false,
  });

  const reload = () => {
    setHasLoaded(false);
    setLoads(loads + 1);
  };

  useImperativeHandle(ref, () => ({
    injectJavaScript: run,
    postMessage: toPage,
    reload,
    goBack: back,
    stopLoading: () => undefined,
  }));

  const follow = async (address: string) => {
    if (props.onFileDownload && (await isDownload(address)))
      return props.onFileDownload({ nativeEvent: { downloadUrl: address } });
    push(address);
  };

  const navigate = (address: string) => {
    if (mayLoad(props, { ...stateOf(address, true), isTopFrame: true }, links.open)) void follow(address);
  };

  useBridge(frame, ({ webPage, text: sent }) => {
    if (webPage === 'navigate') navigate(sent);
    else props.onMessage?.({ nativeEvent: { data: sent, url } });
  });

  const tellShown = useEffectEvent(() => props.onShown?.(url));
  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each page
  useLayoutEffect(() => tellShown(), [url]);

  const finish = () => {
    setHasLoaded(true);
    if (props.injectedJavaScript) run(props.injectedJavaScript);
    if (text?.status && text.status >= 400) props.onHttpError?.({ nativeEvent: { url, statusCode: text.status } });
    const state = stateOf(url, false);
    props.onLoadProgress?.({ nativeEvent: { progress: 1 } });
    props.onNavigationStateChange?.(state);
    props.onLoad?.({ nativeEvent: state });
    props.onLoadEnd?.({ nativeEvent: state });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each load
  useEffect(() => {
    if (!isUnreachable) return;
    props.onError?.({ nativeEvent: { url, code: -1, description: 'The page cannot be reached.' } });
    props.onLoadEnd?.({ nativeEvent: stateOf(url, false) });
  }, [isUnreachable, url, loads]);

  return (
    <View style={[styles.fill, props.containerStyle]}>
      <View style={[styles.fill, props.style]}>
        {isUnreachable && props.renderError(unreachable, reload)}
        {text !== undefined && (
          <iframe
            key={`${url} ${loads}`}
            ref={frame}
            title="Página"
            src={text ? undefined : url}
            srcDoc={text ? withBridge(text.html, text.baseUrl, props.injectedJavaScriptBeforeContentLoaded) : undefined}
            sandbox={text ? permissions : `${permissions} allow-same-origin`}
            allow="autoplay; encrypted-media; fullscreen"
            scrolling={props.scrollEnabled === false ? 'no' : undefined}
            onLoad={finish}
            style={{ border: 'none', flex: 1, width: '100%' }}
          />
        )}
      </View>
      {props.startInLoadingState && !hasLoaded && !isUnreachable && (props.renderLoading ?? renderSpinner)()}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
