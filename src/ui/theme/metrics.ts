import { Dimensions, Platform } from 'react-native';

export const isAndroid = () => Platform.OS === 'android';
export const isIOS = () => Platform.OS === 'ios';

/** The window as it was at start; neither follows a rotation. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');

export const headerHeight = isIOS() ? 44 : 56;

export const getWidthPercent = (percent: number) => Math.trunc((windowWidth * percent) / 100);
export const getHeightPercent = (percent: number) => Math.trunc((windowHeight * percent) / 100);
