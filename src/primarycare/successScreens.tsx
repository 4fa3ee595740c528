import { StackActions } from '@react-navigation/native';
import { useResultExit } from '../core/navigation/waysBack';
import type { Talvez } from '../core/types';
import { SuccessPage } from '../ui/feedback/SuccessPage';
import { CANCELLED_TITLE } from './appointment/useCancelarConsulta';
import type { APSScreenProps } from './routes';
import type { Codigo } from './types';

interface ResultScreenProps {
  titulo?: string;
  mensagem?: string;
  protocolo?: Talvez<Codigo>;
  /** Called by the button and by every way of going back. */
  onExit: () => void;
}

function ResultScreen({ onExit, ...texts }: ResultScreenProps) {
  const leave = useResultExit(onExit);
  return <SuccessPage {...texts} callback={leave} />;
}

export function SucessoCancelarConsulta({ route, navigation }: APSScreenProps<'SucessoCancelarConsulta'>) {
  // `merge` keeps the id of the activity below.
  const toActivity = () => navigation.dispatch(StackActions.popTo('DetalheAtividade', {}, { merge: true }));
  return <ResultScreen titulo={CANCELLED_TITLE} mensagem={route.params.mensagem} onExit={toActivity} />;
}

export function SucessoInscricaoCurso({ route, navigation }: APSScreenProps<'SucessoInscricaoCurso'>) {
  return <ResultScreen {...route.params.data} onExit={() => navigation.popTo('ListaAtividades')} />;
}

export function SucessoRegistroIndicador({ route, navigation }: APSScreenProps<'SucessoRegistroIndicador'>) {
  const { titulo, mensagem } = route.params;
  return <ResultScreen titulo={titulo} mensagem={mensagem ?? ''} onExit={navigation.goBack} />;
}
