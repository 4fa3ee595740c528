import { CommonActions, type NavigationState } from '@react-navigation/native';
import { show } from '../core/alert';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { BaseApi } from '../core/http';
import { mensagensPadrao } from '../core/messages';
import { useSelector } from '../core/store';
import type { Rota, Rotas, Talvez } from '../core/types';
import { useIsMounted } from '../ui/hooks/useIsMounted';
import { useSingleRun } from '../ui/hooks/useSingleRun';
import { getRotasMinhasConsultas } from './config';
import type { IdAgenda } from './types';

/** The question's alert has to close before another can show. */
const FAILURE_DELAY_MS = 500;

export const successTitles = {
  SucessoConfirmarConsulta: 'Consulta confirmada',
  SucessoCancelarConsulta: 'Consulta cancelada',
};

const confirmation = {
  route: 'confirmarConsulta',
  flag: 'confirmado',
  screen: 'SucessoConfirmarConsulta',
  message: 'Tem certeza que deseja confirmar a presença na consulta? Isto não poderá ser desfeito.',
  button: { text: 'CONFIRMAR', style: 'principal' },
} as const;

const cancellation = {
  route: 'cancelarConsulta',
  flag: 'cancelado',
  screen: 'SucessoCancelarConsulta',
  message: 'Tem certeza que deseja cancelar a consulta? Isto não poderá ser desfeito.',
  button: { text: 'CANCELAR', style: 'negativo' },
} as const;

type Decision = typeof confirmation | typeof cancellation;

type OnSuccess = (screen: keyof typeof successTitles, params: { mensagem?: string }) => void;

interface AttendanceOptions {
  /** Of the question before a confirmation. */
  confirmTitle?: string;
  /** In place of the functionality's `confirmarConsulta` and `cancelarConsulta`. */
  rotas?: Talvez<Rotas>;
  /** Gets the success screen and its parameters. Without it the success is told in the alert. */
  onSuccess?: OnSuccess;
}

interface Answer {
  confirmado?: boolean;
  cancelado?: boolean;
  mensagem?: string;
}

async function send(rota: Rota | undefined, { flag }: Decision, idAgenda: IdAgenda) {
  const api = new BaseApi(EnumFuncionalidade.MinhasConsultas);
  const response = await api.doRequest<{ data?: Talvez<Answer> }>(rota, {}, { idAgenda });
  if (!response.status) return { accepted: false, mensagem: response.message };
  const answer = response.data.data;
  return { accepted: Boolean(answer?.[flag]), mensagem: answer?.mensagem };
}

/** Opens a success screen and closes the history, whose appointments are out of date. The list loads again. */
export const openSuccess =
  (...[name, params]: Parameters<OnSuccess>) =>
  (state: NavigationState) => {
    const kept = state.routes.filter((route) => route.name !== 'HistoricoConsultas');
    const opened = { key: `${name}-${Date.now()}`, name, params };
    return CommonActions.reset({ ...state, routes: [...kept, opened], index: kept.length });
  };

const tellSuccess: OnSuccess = (screen, { mensagem }) => show({ title: successTitles[screen], message: mensagem });

const tellFailure = (message?: string) =>
  setTimeout(() => show({ title: 'Atenção', message: message || mensagensPadrao.mensagemErroApi }), FAILURE_DELAY_MS);

/** Asks, sends and reports the confirmation or the cancellation of an appointment. The caller draws `loading`. */
export function useAttendance({ confirmTitle = 'Confirmar consulta', rotas, onSuccess }: AttendanceOptions = {}) {
  const configured = useSelector(getRotasMinhasConsultas);
  const isMounted = useIsMounted();

  const { running, run } = useSingleRun(async (decision: Decision, idAgenda: IdAgenda) => {
    const rota = rotas?.[decision.route] ?? configured?.[decision.route];
    const { accepted, mensagem } = await send(rota, decision, idAgenda);
    if (!accepted) return void tellFailure(mensagem);
    // A screen that the member has left meanwhile can open no other.
    const report = onSuccess && isMounted() ? onSuccess : tellSuccess;
    report(decision.screen, { mensagem });
  });

  const ask = (title: string, decision: Decision, idAgenda: IdAgenda) =>
    show({
      title,
      message: decision.message,
      buttons: [
        { text: 'AINDA NÃO', style: 'link' },
        { ...decision.button, onPress: () => void run(decision, idAgenda) },
      ],
    });

  return {
    loading: running,
    confirm: (idAgenda: IdAgenda) => ask(confirmTitle, confirmation, idAgenda),
    cancel: (idAgenda: IdAgenda) => ask('Cancelar consulta', cancellation, idAgenda),
  };
}
