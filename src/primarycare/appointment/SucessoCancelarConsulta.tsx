import { StackActions } from '@react-navigation/native';
import { ResultScreen } from '../ResultScreen';
import type { APSScreenProps } from '../routes';
import { CANCELLED_TITLE } from './useCancelarConsulta';

export function SucessoCancelarConsulta({ route, navigation }: APSScreenProps<'SucessoCancelarConsulta'>) {
  // Merged, so that the activity below keeps its id.
  const toActivity = () => navigation.dispatch(StackActions.popTo('DetalheAtividade', {}, { merge: true }));
  return <ResultScreen titulo={CANCELLED_TITLE} mensagem={route.params.mensagem} onExit={toActivity} />;
}
