import type { ViewStyle } from 'react-native';
import { getColors, isIOS, windowHeight } from '../ui/theme';

/** The appointment's panel beside a call, expanded and collapsed. */
export const AGENDA_COMPONENT_HEIGHT = windowHeight - 180;
export const AGENDA_COMPONENT_HEIGHT_HIDE = 170;

export const HEADER_TOP = isIOS() ? 60 : 20;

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
