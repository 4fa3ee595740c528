import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_TOP } from '../../calls/layout';

/** Android draws under its status bar, which can be higher than `HEADER_TOP` and takes the touches there. */
export const useHeaderTop = () => Math.max(HEADER_TOP, useSafeAreaInsets().top);
