import type { IdMeeting } from '../../calls/meeting';
import type { DadosSalaEspera } from '../../calls/routes';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFetchData } from '../../core/hooks';
import type { LoadInputs } from '../../core/hooks/useLoad';
import type { Talvez } from '../../core/types';

const rota = { urlBase: 'acessoSalaEspera', path: '' };

type Options = Pick<LoadInputs<DadosSalaEspera>, 'configurado' | 'given' | 'renewsOnReturnTo'>;

/** Loads a meeting's record, as soon as there is an id. */
export function useFetchMeetingData(idMeeting: Talvez<IdMeeting>, options: Options = {}) {
  const request = useFetchData<DadosSalaEspera>({
    configurado: Boolean(idMeeting),
    ...options,
    subject: idMeeting,
    idFuncionalidade: EnumFuncionalidade.MinhasConsultas,
    rota,
    parametros: { idMeeting },
  });
  return { ...request, loading: request.loading && Boolean(idMeeting) };
}
