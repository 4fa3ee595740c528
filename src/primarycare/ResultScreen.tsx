import { SucessoComponent } from '../components';
import { useSelector } from '../core/store';
import type { Talvez } from '../core/types';
import { SuccessDrawing } from '../ui/feedback/illustrations';
import { Screen } from '../ui/layout';
import { getCorPrimariaAplicacao } from '../ui/theme';
import type { Codigo } from './types';
import { useResultExit } from './useResultExit';

interface ResultScreenProps {
  titulo?: string;
  mensagem?: string;
  protocolo?: Talvez<Codigo>;
  /** What the button does, and every other way back. */
  onExit: () => void;
}

export function ResultScreen({ onExit, ...texts }: ResultScreenProps) {
  const primary = useSelector(getCorPrimariaAplicacao);
  const leave = useResultExit(onExit);
  return (
    <Screen edges={['top', 'left', 'right']}>
      <SucessoComponent
        {...texts}
        imagem={<SuccessDrawing width={220} height={150} fill={primary} />}
        textoBotao="CONCLUIDO"
        callback={leave}
      />
    </Screen>
  );
}
