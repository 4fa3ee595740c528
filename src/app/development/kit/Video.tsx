import { VideoFullscreen } from '../../../landscape';
import { addressOf } from './samples';

export const Video = () => <VideoFullscreen route={{ params: { url: addressOf('respirar.mp4') } }} />;
