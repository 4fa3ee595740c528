import { useCallback, useEffect, useState } from 'react';
import { isProntoAtendimento } from '../../calls/meeting';
import { getVerificaAutorizacaoPA } from '../../calls/texts';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi, reasonOf } from '../../core/http';
import { isSentence } from '../../core/http/reason';
import { useSelector } from '../../core/store';
import type { ResponseApi, Talvez } from '../../core/types';

const EnumStatusCode = { METHOD_NOT_ALLOWED: 405 } as const;

interface Autorizacao {
  autorizado: boolean;
  mensagem?: string;
}

type Answer = Talvez<{ status?: boolean; data?: Talvez<Partial<Autorizacao>> }>;

/** Either `data` or `error` is set. */
export interface AuthorisationResult {
  data?: Autorizacao;
  error?: ResponseApi;
}

interface Attendance {
  idAgenda?: string | number;
  tipoMeeting?: number;
}

const granted: AuthorisationResult = { data: { autorizado: true } };

async function request(idAgenda: Attendance['idAgenda']): Promise<AuthorisationResult> {
  const api = new BaseApi(EnumFuncionalidade.MinhasConsultas);
  const rota = { urlBase: 'obterAutorizacaoTeleconsulta', path: '' };
  const response = await api.load<Answer>(rota, {}, { idAgenda });
  // With this status the operator's hub says that it has no such check. Then everybody is authorised.
  if (response.statusCode === EnumStatusCode.METHOD_NOT_ALLOWED) return granted;
  if (!response.status) return { error: response };
  const { status, data: result } = response.data ?? {};
  // Some servers refuse without a result, and say why beside it.
  const reason = status === false ? reasonOf(response) : undefined;
  const mensagem = result?.mensagem ?? (isSentence(reason) ? reason : undefined);
  return { data: { autorizado: result?.autorizado === true, mensagem } };
}

/** Whether such an attendance is authorised without a question, and so without an id. */
export function useIsFree(tipoMeeting: Attendance['tipoMeeting']) {
  const checksUrgentCare = useSelector(getVerificaAutorizacaoPA);
  return isProntoAtendimento(tipoMeeting) && !checksUrgentCare;
}

/**
 * Asks for the authorisation as soon as the attendance is known, unless `autorizado` is set. `getAutorizacao` asks at
 * any other time.
 */
export function useObterAutorizacao({ idAgenda, tipoMeeting, autorizado }: Attendance & { autorizado?: boolean } = {}) {
  const checksUrgentCare = useSelector(getVerificaAutorizacaoPA);
  const isFree = useIsFree(tipoMeeting);
  const [state, setState] = useState<AuthorisationResult & { loading: boolean }>({ loading: false });
  const [attempt, setAttempt] = useState(0);

  const getAutorizacao = useCallback(
    async ({ idAgenda, tipoMeeting }: Attendance) =>
      isProntoAtendimento(tipoMeeting) && !checksUrgentCare ? granted : request(idAgenda),
    [checksUrgentCare],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again.
  useEffect(() => {
    if (autorizado) return setState({ ...granted, loading: false });
    if (!tipoMeeting || !(idAgenda || isFree)) return;
    let isNewest = true;
    setState(({ data }) => ({ data, loading: true }));
    void getAutorizacao({ idAgenda, tipoMeeting }).then((outcome) => {
      if (isNewest) setState((now) => ({ ...now, ...outcome, loading: false }));
    });
    return () => {
      isNewest = false;
    };
  }, [idAgenda, tipoMeeting, isFree, autorizado, getAutorizacao, attempt]);

  return { ...state, getAutorizacao, askAgain: () => setAttempt(attempt + 1) };
}
