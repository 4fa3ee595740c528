import { EnumFuncionalidade } from '../core/functionalities/ids';
import { BaseApi } from '../core/http/BaseApi';
import { judgeLoad } from '../core/http/response';
import type { ResponseApi, Talvez } from '../core/types';
import { type IdMeeting, isMeetingOver } from './meeting';
import type { AtendimentoAtivo } from './slice';

type Answer = ResponseApi<{ data?: Talvez<AtendimentoAtivo> }>;

/**
 * Asks for the server's record of a meeting, or of the one for which the member waits. There is none once it is over, and
 * a record that says so counts as none.
 */
export async function fetchRecord(idMeeting: Talvez<IdMeeting>, timeout?: number) {
  const answer: Answer = await new BaseApi(EnumFuncionalidade.MinhasConsultas, timeout).doRequest(
    { urlBase: 'atendimentoAtivo', path: '' },
    idMeeting ? { id_meeting: String(idMeeting) } : {},
  );
  const { response } = judgeLoad(answer, false);
  const data = response.status ? response.data.data : undefined;
  return { response, record: data?.customData && !isMeetingOver(data.status) ? data : undefined };
}
