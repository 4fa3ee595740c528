import { Dimensions, Platform, useWindowDimensions } from 'react-native';

export const isAndroid = () => Platform.OS === 'android';
export const isIOS = () => Platform.OS === 'ios';

const { width, height } = Dimensions.get('window');

/** The window at the start, as if the phone was held upright. Neither changes later. */
export const windowWidth = Math.min(width, height);
export const windowHeight = Math.max(width, height);

/** For what must not be wider than the window, which is narrower than at the start when a phone has been folded. */
export const useContentWidth = () => Math.min(windowWidth, useWindowDimensions().width);

export const headerHeight = isIOS() ? 44 : 56;

export const getWidthPercent = (percent: number) => Math.trunc((windowWidth * percent) / 100);
export const getHeightPercent = (percent: number) => Math.trunc((windowHeight * percent) / 100);
