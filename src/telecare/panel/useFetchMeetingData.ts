import type { IdMeeting, MeetingData } from '../../calls/meeting';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';

/** What the server knows of a meeting. */
export interface SalaEspera extends Pick<MeetingData, 'tipoMeeting' | 'configuracao' | 'ocorrencia' | 'meeting'> {
  idMeeting?: IdMeeting;
  /** The appointment, the programme's activity, or the ticket in the queue. */
  identificadorExterno?: string | number;
  /** One of `EnumStatusMeeting`. */
  status?: number;
  responsavelAtendimento?: { chaveUnica?: string; nome?: string };
  paciente?: Talvez<{ nome?: string; telefone?: string }>;
  especialidade?: Talvez<{ descricao?: string }>;
}

const rota = { urlBase: 'acessoSalaEspera', path: '' };

/** Loads a meeting's record, as soon as there is an id. */
export function useFetchMeetingData(idMeeting: Talvez<IdMeeting>) {
  const { loading, data, error, fetchData } = useFetchData<SalaEspera>({
    configurado: Boolean(idMeeting),
    subject: idMeeting,
    idFuncionalidade: EnumFuncionalidade.MinhasConsultas,
    rota,
    parametros: { idMeeting },
  });
  return { loading: loading && Boolean(idMeeting), data, error, fetchData };
}
