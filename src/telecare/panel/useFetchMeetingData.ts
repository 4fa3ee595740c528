import type { IdMeeting } from '../../calls/meeting';
import type { DadosSalaEspera } from '../../calls/routes';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFetchData } from '../../core/hooks';
import type { LoadInputs } from '../../core/hooks/useLoad';
import type { Talvez } from '../../core/types';

const rota = { urlBase: 'acessoSalaEspera', path: '' };

type Options = Pick<LoadInputs<DadosSalaEspera>, 'initial' | 'renewsOnReturnTo'>;

/** Loads a meeting's record as soon as there is an id, but not at first if `initial` is given. */
export function useFetchMeetingData(idMeeting: Talvez<IdMeeting>, options: Options = {}) {
  const request = useFetchData<DadosSalaEspera>({
    ...options,
    configurado: idMeeting && options.initial ? undefined : Boolean(idMeeting),
    subject: idMeeting,
    idFuncionalidade: EnumFuncionalidade.MinhasConsultas,
    rota,
    parametros: { idMeeting },
  });
  return { ...request, loading: request.loading && Boolean(idMeeting) };
}
