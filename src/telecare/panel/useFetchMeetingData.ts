import type { IdMeeting } from '../../calls/meeting';
import type { DadosSalaEspera } from '../../calls/routes';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';

const rota = { urlBase: 'acessoSalaEspera', path: '' };

/** Loads a meeting's record, as soon as there is an id. */
export function useFetchMeetingData(idMeeting: Talvez<IdMeeting>) {
  const { loading, data, error, fetchData } = useFetchData<DadosSalaEspera>({
    configurado: Boolean(idMeeting),
    subject: idMeeting,
    idFuncionalidade: EnumFuncionalidade.MinhasConsultas,
    rota,
    parametros: { idMeeting },
  });
  return { loading: loading && Boolean(idMeeting), data, error, fetchData };
}
