import { ResultScreen } from '../ResultScreen';
import type { APSScreenProps } from '../routes';

export function SucessoInscricaoCurso({ route, navigation }: APSScreenProps<'SucessoInscricaoCurso'>) {
  return <ResultScreen {...route.params.data} onExit={() => navigation.popTo('ListaAtividades')} />;
}
