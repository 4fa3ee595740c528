import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

/** Our own, in `modules/call-support`. */
const native = () => requireNativeModule<{ isCovered(): Promise<boolean> }>('CallSupport');

/**
 * Whether a window of the system, such as a picker or a share sheet, lies over the application. Always false on
 * Android, where such a window sends the application into the background.
 */
export const isCovered = async () => Platform.OS === 'ios' && native().isCovered();
