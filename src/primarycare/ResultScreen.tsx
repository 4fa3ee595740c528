import { useResultExit } from '../core/navigation/waysBack';
import type { Talvez } from '../core/types';
import { SuccessPage } from '../ui/feedback/SuccessPage';
import type { Codigo } from './types';

interface ResultScreenProps {
  titulo?: string;
  mensagem?: string;
  protocolo?: Talvez<Codigo>;
  /** What the button does, and every other way back. */
  onExit: () => void;
}

export function ResultScreen({ onExit, ...texts }: ResultScreenProps) {
  const leave = useResultExit(onExit);
  return <SuccessPage {...texts} callback={leave} />;
}
