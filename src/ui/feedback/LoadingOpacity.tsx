import { mensagensPadrao } from '../../core/messages';
import { Veil } from './Veil';

interface LoadingOpacityProps {
  carregando: boolean;
  texto?: string;
  /** "simple" shows the spinner alone. */
  variant?: string;
}

/** Covers its parent while an action runs. */
export function LoadingOpacity({ carregando, texto = mensagensPadrao.carregando, variant }: LoadingOpacityProps) {
  if (!carregando) return null;
  return <Veil texto={texto} simple={variant === 'simple'} style={{ zIndex: 5 }} />;
}
