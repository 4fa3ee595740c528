export { RenderHTML } from './RenderHTML';
export { WebView } from './WebView';
