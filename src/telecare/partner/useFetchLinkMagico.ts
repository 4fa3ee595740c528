import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFetchData } from '../../core/hooks';
import { responseError } from '../../core/http';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { getRotaObtemLinkMagico } from './config';
import type { LinkParams } from './routes';

interface LinkMagico {
  linkMagico?: Talvez<{ app?: Talvez<string> }>;
}

/** Asks for the address that lets somebody into the partner's service. An answer without one is a failure. */
export function useFetchLinkMagico({ beneficiario }: LinkParams) {
  const rota = useSelector(getRotaObtemLinkMagico);
  const { data, loading, error, fetchData, missingRoute } = useFetchData<LinkMagico>({
    configurado: Boolean(beneficiario && rota),
    idFuncionalidade: EnumFuncionalidade.ProntoAtendimentoConexa,
    rota,
    payload: beneficiario,
    subject: beneficiario && ('id' in beneficiario ? beneficiario.id : beneficiario.numeroContrato),
  });
  const lacksAddress = !loading && !data?.linkMagico?.app;
  return { data, loading, error: error ?? (lacksAddress ? responseError() : null), refetch: fetchData, missingRoute };
}
