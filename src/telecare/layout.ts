import { useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getColors, isIOS } from '../ui/theme';

const AGENDA_COMPONENT_HEIGHT_HIDE = 170;

/** Height of the appointment's collapsed panel in a call, including the phone's own bar below it. */
export const usePanelHeight = () => AGENDA_COMPONENT_HEIGHT_HIDE + useSafeAreaInsets().bottom;

/** Height of the expanded panel. Its button must stay in the window, which is low while two applications share it. */
export const useExpandedHeight = () => Math.max(useWindowDimensions().height - 180, usePanelHeight());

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
