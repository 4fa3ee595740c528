import { useRoute } from '@react-navigation/native';
import { askToWait } from '../core/navigation/outcome';
import { closeRoutes } from '../core/navigation/places';

/**
 * The state holds one chosen person and one booking. Before either changes, the programme must be closed wherever else
 * it is open, such as in a tab of its own. Returns false, and tells the member, if it is still sending something there.
 */
export function useCloseElsewhere() {
  const { key } = useRoute();
  return () => closeRoutes(['APS'], key) || askToWait();
}
