import { useStackNavigation } from '../../core/navigation/routes';
import type { Ocorrencia } from '../types';
import type { Member } from './members';
import type { SolicitacoesRoutes } from './routes';

interface Opening {
  from: 'lista' | 'historico';
  /** The functionality on screen, for a record that names none. */
  idFuncionalidade?: string;
  titulo?: string;
}

export function useOpenDetalhe(member: Member, { from, idFuncionalidade, titulo }: Opening) {
  const navigation = useStackNavigation<SolicitacoesRoutes>();
  const ownId = member.ownIdFrom?.includes(from) ? member.id : undefined;
  return ({ id_ocorrencia, id_funcionalidade }: Ocorrencia) =>
    navigation.navigate(member.routes.detalhe, {
      idOcorrencia: id_ocorrencia,
      idFuncionalidade: ownId ?? id_funcionalidade ?? idFuncionalidade,
      titulo,
    });
}
