import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getColors, isIOS, windowHeight } from '../ui/theme';

/** Height of the appointment's panel in a call: expanded, and collapsed. */
export const AGENDA_COMPONENT_HEIGHT = windowHeight - 180;
const AGENDA_COMPONENT_HEIGHT_HIDE = 170;

/** Height of the collapsed panel, including the phone's own bar below it. */
export const usePanelHeight = () => AGENDA_COMPONENT_HEIGHT_HIDE + useSafeAreaInsets().bottom;

const HEADER_TOP = isIOS() ? 60 : 20;

/**
 * On Android the call's screen reaches below the status bar, which may be higher than `HEADER_TOP` and takes all
 * touches.
 */
export const useHeaderTop = () => Math.max(HEADER_TOP, useSafeAreaInsets().top);

/** The member's own picture during a call. */
export const cameraContainerStyle: ViewStyle = {
  position: 'absolute',
  top: HEADER_TOP,
  right: 15,
  zIndex: 1,
  width: 90,
  height: 160,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  borderRadius: 10,
  backgroundColor: getColors().preto00,
};

export const SALA_ESPERA_HEADER = 'Sala de espera';
