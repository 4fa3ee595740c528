import { mensagensPadrao } from '../../core/messages';
import { windowHeight, windowWidth } from '../theme';
import { Veil } from './Veil';

/** The content of a screen while its first data loads. */
export function LoadingScreen({ texto = mensagensPadrao.carregando }: { texto?: string }) {
  return <Veil texto={texto} style={{ width: windowWidth, height: windowHeight, zIndex: 2 }} />;
}
