import { EnumFuncionalidade } from '../core/functionalities/ids';
import { pause } from '../core/helpers/pause';
import { isHollow } from '../core/helpers/values';
import { BaseApi, judgeSending, reasonOf, responseError } from '../core/http';
import { noteJudged } from '../core/navigation/judged';
import { askToWait, type Outcome, toFailure } from '../core/navigation/outcome';
import { store } from '../core/store';
import type { ResponseApi, Rotas, Talvez } from '../core/types';
import { useQuestion, useSending } from '../ui/hooks';
import { appointmentsChanged } from './booking/flow';
import { getRotasMinhasConsultas } from './config';
import { labelOf } from './label';
import { isStatusEncerrado } from './rules';
import type { Agenda, IdAgenda } from './types';

/** The question's alert has to close before another can show. */
const FAILURE_DELAY_MS = 500;

export const successTitles = {
  SucessoConfirmarConsulta: 'Consulta confirmada',
  SucessoCancelarConsulta: 'Consulta cancelada',
};

const confirmation = {
  route: 'confirmarConsulta',
  flag: 'confirmado',
  action: 'confirm',
  screen: 'SucessoConfirmarConsulta',
  message: 'Tem certeza que deseja confirmar a presença na consulta? Isto não poderá ser desfeito.',
  button: { text: 'CONFIRMAR', style: 'principal' },
  inDoubt: 'Sua confirmação pode ter sido registrada',
  isDone({ status, configuracoes }: Agenda) {
    if (isStatusEncerrado(status)) return false;
    return configuracoes?.agendaConfirmada || (configuracoes?.solicitaConfirmacao ? false : undefined);
  },
} as const;

const cancellation = {
  route: 'cancelarConsulta',
  flag: 'cancelado',
  action: 'cancel',
  screen: 'SucessoCancelarConsulta',
  message: 'Tem certeza que deseja cancelar a consulta? Isto não poderá ser desfeito.',
  button: { text: 'CANCELAR', style: 'negativo' },
  inDoubt: 'O cancelamento pode ter sido registrado',
  isDone: ({ status }: Agenda) => isStatusEncerrado(status),
} as const;

type Decision = typeof confirmation | typeof cancellation;

interface AttendanceOptions {
  /** The title of the question before a confirmation. */
  confirmTitle?: string;
  /** Used instead of the functionality's `confirmarConsulta` and `cancelarConsulta`. */
  rotas?: Talvez<Rotas>;
  /** Replaces the success screen, for a caller outside the appointments' stack. */
  openSuccess?: (screen: keyof typeof successTitles, params: { mensagem?: string }) => void;
}

interface Answer {
  confirmado?: boolean;
  cancelado?: boolean;
  mensagem?: string;
}

/**
 * Appointments whose confirmation or cancellation is being sent. Kept outside the screen, which may be mounted anew
 * meanwhile.
 */
const beingDecided = new Set<string>();

/** The routes may still be loading when the member decides, as during a call or in the feed. */
async function findRotas() {
  const loaded = getRotasMinhasConsultas(store.getState());
  if (loaded) return loaded;
  const idFuncionalidade = EnumFuncionalidade.MinhasConsultas;
  const response = await new BaseApi(idFuncionalidade).getConfigFuncionalidadeDetalhe({}, { idFuncionalidade });
  return response.status ? response.data.rotas : undefined;
}

type Body<Data> = { data?: Talvez<Data> };

async function request<Data>(rotas: Talvez<Rotas>, name: string, idAgenda: IdAgenda) {
  const rota = rotas?.[name] ?? (await findRotas())?.[name];
  return new BaseApi(EnumFuncionalidade.MinhasConsultas).doRequest<Body<Data>>(rota, {}, { idAgenda });
}

/** An answer without a record proves nothing. The appointment's own record says what has become of it, if it loads. */
async function checkRecord(sent: ResponseApi<Body<Answer>>, { flag, isDone }: Decision, idAgenda: IdAgenda) {
  const { status, data } = await request<Agenda>(null, 'detalheConsulta', idAgenda);
  const done = status && data.data && !isHollow(data.data) ? isDone(data.data) : undefined;
  if (done) return { ...sent, data: { data: { [flag]: true, mensagem: reasonOf(sent) } } };
  const failure = responseError({ response: { status: 200, data: sent.data } }) as typeof sent;
  return done === undefined ? { ...failure, delivery: 'lost' as const } : failure;
}

async function sendDecision(rotas: Talvez<Rotas>, decision: Decision, idAgenda: IdAgenda) {
  const sent = judgeSending(await request<Answer>(rotas, decision.route, idAgenda), decision.flag);
  return sent.status && !sent.data.data?.[decision.flag] ? checkRecord(sent, decision, idAgenda) : sent;
}

async function decide(rotas: Talvez<Rotas>, decision: Decision, idAgenda: IdAgenda) {
  const { action, flag } = decision;
  beingDecided.add(String(idAgenda));
  const response = await sendDecision(rotas, decision, idAgenda).finally(() => beingDecided.delete(String(idAgenda)));
  const answer = response.status ? response.data.data : undefined;
  const accepted = Boolean(answer?.[flag]);
  noteJudged(`${action} ${idAgenda}`, response);
  // A cancelled appointment can't be confirmed either.
  if (accepted) noteJudged(`confirm ${idAgenda}`, response);
  return { response, accepted, mensagem: answer?.mensagem };
}

/** Asks the member, sends the confirmation or cancellation, and shows the result. The caller shows `loading`. */
export function useAttendance(options: AttendanceOptions = {}) {
  const { confirmTitle = 'Confirmar consulta', rotas, openSuccess } = options;
  const show = useQuestion();

  const { sending, send } = useSending(async (decision: Decision, agenda: Agenda): Promise<Outcome> => {
    const { response, accepted, mensagem } = await decide(rotas, decision, agenda.idAgenda);
    const about = labelOf(agenda);
    if (!accepted) {
      await pause(FAILURE_DELAY_MS);
      return { ...toFailure(response), about, inDoubt: decision.inDoubt, ...appointmentsChanged };
    }
    const { screen: name } = decision;
    const result = openSuccess ? () => openSuccess(name, { mensagem }) : { name, params: { mensagem } };
    return {
      done: { title: successTitles[name], message: mensagem },
      result,
      about,
      ...appointmentsChanged,
    };
  });

  const ask = (title: string, decision: Decision, agenda: Agenda) => {
    if (beingDecided.has(String(agenda.idAgenda))) return void askToWait();
    show({
      title,
      message: decision.message,
      about: labelOf(agenda),
      buttons: [
        { text: 'AINDA NÃO', style: 'link' },
        { ...decision.button, onPress: () => void send(decision, agenda) },
      ],
    });
  };

  return {
    loading: sending,
    confirm: (agenda: Agenda) => ask(confirmTitle, confirmation, agenda),
    cancel: (agenda: Agenda) => ask('Cancelar consulta', cancellation, agenda),
  };
}
