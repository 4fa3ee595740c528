import type { TelecareRoutes } from '../../calls/routes';
import * as texts from '../../calls/texts';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { SuccessPage } from '../../ui/feedback/SuccessPage';
import { useLeave } from '../leave';

export function EncerramentoAvaliacao({ route }: StackScreenProps<TelecareRoutes, 'EncerramentoAvaliacao'>) {
  const { origemChamada, appAberto } = route.params;
  const leave = useLeave();
  const titulo = useSelector(texts.getTituloEncerramentoAvaliacaoTeleconsulta);
  const mensagem = useSelector(texts.getSubtituloEncerramentoAvaliacaoTeleconsulta);
  return (
    <SuccessPage
      symbol="stars"
      badge="check_circle"
      titulo={titulo}
      mensagem={mensagem}
      callback={() => leave.afterCall({ origem: origemChamada, appAberto })}
    />
  );
}
