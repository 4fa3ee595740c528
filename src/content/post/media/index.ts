export { Attachments } from './Attachments';
export { AudioPlayer } from './AudioPlayer';
export { GallerySlider } from './GallerySlider';
export { ModalGallery } from './ModalGallery';
export { VideoPlayer } from './VideoPlayer';
