import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AGENDA_COMPONENT_HEIGHT_HIDE } from '../../calls/layout';

/** How much of the screen the appointment's panel takes at rest, which stands on the phone's own bar. */
export const usePanelHeight = () => AGENDA_COMPONENT_HEIGHT_HIDE + useSafeAreaInsets().bottom;
