export { BrowserOverlay as Overlay } from './BrowserOverlay.web';
