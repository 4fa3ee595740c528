import type { ZoomViewProps } from './types';
import { ZoomArea } from './ZoomArea';

export const ZoomView = (props: ZoomViewProps) => <ZoomArea {...props} />;
