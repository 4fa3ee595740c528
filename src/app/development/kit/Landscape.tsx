import { VideoFullscreen } from '../../../landscape';
import { addressOf } from './Documents';

export const Video = () => <VideoFullscreen route={{ params: { url: addressOf('respirar.mp4') } }} />;
