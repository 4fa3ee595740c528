export { RenderHTML } from './RenderHTML';
export { WebView, type WebViewProps } from './WebView';
