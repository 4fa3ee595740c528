import { VideoFullscreen } from '../../../landscape';
import { addressOf } from './localFiles';

export const Video = () => <VideoFullscreen route={{ params: { url: addressOf('respirar.mp4') } }} />;
