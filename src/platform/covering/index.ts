import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

/** Our own, in `modules/call-support`. */
const native = () => requireNativeModule<{ isCovered(): Promise<boolean> }>('CallSupport');

/**
 * Whether one of the system's own windows lies over the application, such as a picker or a share sheet. On Android it
 * sends the application into the background.
 */
export const isCovered = async () => Platform.OS === 'ios' && native().isCovered();
