import type { IdMeeting, MeetingData } from '../../calls/meeting';
import type { DadosSalaEspera } from '../../calls/routes';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { filledFields } from '../../core/helpers/values';
import { useFetchData } from '../../core/hooks';
import type { LoadInputs } from '../../core/hooks/useLoad';
import type { Talvez } from '../../core/types';

const rota = { urlBase: 'acessoSalaEspera', path: '' };

type Options = Pick<LoadInputs<DadosSalaEspera>, 'configurado' | 'given' | 'renewsOnReturnTo' | 'staysAsOpened'>;

/** Makes the call's data from its record. The fields of the record's own `meeting` win, unless they have no value. */
export function handleMeetingPayload(record: DadosSalaEspera): MeetingData {
  const { identificadorExterno, tipoMeeting, idMeeting, configuracao, ocorrencia, responsavelAtendimento } = record;
  const meeting = { tipoMeeting, idMeeting, configuracao, ocorrencia, responsavelAtendimento };
  return { idRegistro: identificadorExterno, meeting: { ...meeting, ...filledFields(record.meeting) } };
}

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
