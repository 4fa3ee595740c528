export { ModalOverlay as Overlay } from './ModalOverlay';
