export { BarCode } from './BarCode';
export { VideoFullscreen } from './VideoFullscreen';
