import { Platform } from 'react-native';

export const isIOS = Platform.OS === 'ios';

/** Height of the header of a full-screen picker. */
export const headerHeight = isIOS ? 56 : 76;
