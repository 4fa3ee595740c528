export { WindowOverlay as Overlay } from './WindowOverlay';
