import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '../../ui/theme';

export const cardSize = { width: 450, height: 265 };

/** The highest status bar of a phone without a notch. */
const PLAIN_STATUS_BAR = 24;

/** The measures of the landscape screens, and the room that is left under their header. */
export function useMeasures() {
  const { width, height } = useWindowDimensions();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const hasNotch = isIOS() && Math.max(top, left, right) > PLAIN_STATUS_BAR;
  const plainHeader = isIOS() ? 56 : 44;
  const headerHeight = hasNotch ? 66 : plainHeader;
  return {
    headerHeight,
    sidePadding: hasNotch ? 35 : 15,
    /** These screens are made for landscape, but browser windows and some tablets don't turn. */
    isUpright: width < height,
    room: { width: width - left - right, height: height - top - bottom - headerHeight },
  };
}
