import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PageSource = { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

interface PageEvent<T> {
  nativeEvent: T;
}

export interface PageState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface PageRequest extends PageState {
  /** False for a frame inside the page. Only iOS tells. */
  isTopFrame?: boolean;
}

/** What a reference to the page can do. */
export interface PageHandle {
  injectJavaScript(script: string): void;
  /** Reaches the page as a "message" event: of its window on iOS, of its document on Android. */
  postMessage(message: string): void;
  reload(): void;
  goBack(): void;
  stopLoading(): void;
}

/** A web page inside the application. It talks to us through `window.ReactNativeWebView.postMessage(text)`. */
export interface WebPageProps {
  source?: PageSource;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  originWhitelist?: string[];
  setSupportMultipleWindows?: boolean;
  allowFileAccess?: boolean;
  mixedContentMode?: 'never' | 'always' | 'compatibility';
  allowingReadAccessToURL?: string;
  cacheEnabled?: boolean;
  incognito?: boolean;
  scrollEnabled?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  showsVerticalScrollIndicator?: boolean;
  bounces?: boolean;
  /** Android: the size of the page's texts in percent. Without it they follow the system's font size. */
  textZoom?: number;
  /** iOS: whether the page keeps clear of the bars around it. */
  automaticallyAdjustContentInsets?: boolean;
  /** Shows a loading view until the first load has ended: `renderLoading`, else a spinner. */
  startInLoadingState?: boolean;
  renderLoading?: () => ReactElement;
  /** Stands in place of a page that failed to load, given the system's text for the failure. */
  renderError?: (description: string) => ReactElement;
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
  injectedJavaScriptForMainFrameOnly?: boolean;
  downloadingMessage?: string;
  onLoadProgress?: (event: PageEvent<{ progress: number }>) => void;
  onLoad?: (event: PageEvent<PageState>) => void;
  /** After success and failure alike. */
  onLoadEnd?: (event: PageEvent<PageState>) => void;
  onError?: (event: PageEvent<{ url: string; code: number; description: string }>) => void;
  onHttpError?: (event: PageEvent<{ url: string; statusCode: number }>) => void;
  onMessage?: (event: PageEvent<{ data: string; url: string }>) => void;
  /**
   * Another page has taken the place of the last one. Its scripts are only about to run. On Android also for a move
   * within a page, as a link to "#" makes.
   */
  onShown?: (url: string) => void;
  onNavigationStateChange?: (state: PageState) => void;
  /** Asked before each navigation; false keeps the page where it is. */
  onShouldStartLoadWithRequest?: (request: PageRequest) => boolean;
  /** iOS and the browser: the page leads to a file that the view does not show. */
  onFileDownload?: (event: PageEvent<{ downloadUrl: string }>) => void;
}
