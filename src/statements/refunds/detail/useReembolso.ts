import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { useConfig, useFetchData } from '../../../core/hooks';
import type { Given } from '../../../core/hooks/useLoad';
import { getTokenUsuarioLogado } from '../../../core/member/slice';
import { useSelector } from '../../../core/store';
import type { ReembolsoRoutes } from '../routes';
import type { DadosReembolso } from '../types';

/** Loads the refund that the detail was opened with. */
export function useReembolso(params: ReembolsoRoutes['Detalhe_10'], given?: Given<DadosReembolso>) {
  const config = useConfig(EnumFuncionalidade.Reembolso);
  const token = useSelector(getTokenUsuarioLogado);
  const payload = {
    idReembolso: params.idReembolso ?? params.idRegistro,
    numeroGuiaReembolso: params.numeroGuiaReembolso ?? undefined,
  };
  const request = useFetchData<DadosReembolso>({
    ...config.route('detalhe'),
    given,
    header: { Authorization: token },
    payload,
    subject: JSON.stringify(payload),
  });
  return { config, request };
}
