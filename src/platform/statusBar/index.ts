import { createElement } from 'react';
import { StatusBar as NativeBar, type StatusBarProps } from 'react-native';
import { useIsInFront } from '../modal/useIsInFront';

/** Changes the phone's status bar while its screen is in front. Of several, the one that came last decides. */
export const StatusBar = (props: StatusBarProps) => useIsInFront() && createElement(NativeBar, props);
