import { useRoute } from '@react-navigation/native';
import { askToWait } from '../core/navigation/outcome';
import { closeRoutes } from '../core/navigation/places';

/**
 * There is one chosen person and one booking in progress. Whoever changes either closes the programme wherever else it
 * is open, as in a tab beside a card. Says whether they may: one that is being sent stays.
 */
export function useCloseElsewhere() {
  const { key } = useRoute();
  return () => closeRoutes(['APS'], key) || askToWait();
}
