import { call, put, takeLatest } from 'redux-saga/effects';
import { enterQueue } from '../../calls/queue';
import { EnumOrigemAtendimento } from '../../calls/slice';
import { queueEntered } from '../../calls/texts';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi } from '../../core/http/BaseApi';
import { judgeSending } from '../../core/http/response';
import { tellOutcome, toFailure } from '../../core/navigation/outcome';
import { isInFront, openResult } from '../../core/navigation/places';
import { store } from '../../core/store';
import { endedBy } from '../../core/store/endedBy';
import type { ResponseApi, Talvez } from '../../core/types';
import { toDays } from '../clock';
import { enumIDTipoConsulta } from '../types';
import {
  type fetchProfissionaisAgendas,
  fetchProfissionaisAgendasFailure,
  fetchProfissionaisAgendasSuccess,
  type gravarNovaConsulta,
  gravarNovaConsultaFailure,
  type gravarNovaConsultaProntoAtendimento,
  gravarNovaConsultaSuccess,
  iniciaFluxoAlterarResponsavelAtendimento,
} from './actions';
import { appointmentsChanged } from './flow';
import { fillGaps } from './recorded';
import type { ConsultaGravada, DiaAgenda } from './types';

type Answer<Data> = ResponseApi<{ data?: Talvez<Data> }>;

const api = () => new BaseApi(EnumFuncionalidade.MinhasConsultas);

function* fail({ remetente }: { remetente: string }, failure: ReturnType<typeof toFailure>) {
  yield put(gravarNovaConsultaFailure(failure.failed.message));
  tellOutcome(remetente, { ...failure, ...appointmentsChanged });
}

/** Closes the steps, so that going back can't lead to them. */
const closing = { closes: 'steps' } as const;

function* record({ payload }: ReturnType<typeof gravarNovaConsulta>) {
  const { novaConsulta } = store.getState().minhasConsultas;
  const answer: Answer<ConsultaGravada> = yield call(api().doRequest, payload.rota, {}, payload.body);
  const response = judgeSending(answer);
  if (!response.status) return yield* fail(payload, toFailure(response));
  const answered = response.data.data ?? {};
  const recorded = fillGaps(answered, novaConsulta);
  yield put(gravarNovaConsultaSuccess(recorded));

  const inPerson = payload.body.tipoAgenda === enumIDTipoConsulta['Consulta presencial'];
  const asksResponsible = payload.fluxoAlteracaoResponsavel && answered.agenda;
  if (asksResponsible) {
    yield put(
      iniciaFluxoAlterarResponsavelAtendimento({
        paciente: payload.body.paciente,
        agenda: recorded.agenda,
        idMeeting: recorded.meeting?.idMeeting,
        telaFinalizacaoAlteracaoResponsavel: 'FinalizaAgendamentoTeleconsulta',
      }),
    );
  }
  const end = inPerson ? 'FinalizaAgendamentoPresencial' : 'FinalizaAgendamentoTeleconsulta';
  tellOutcome(payload.remetente, {
    done: { title: inPerson ? 'Consulta agendada' : 'Teleconsulta agendada', protocolo: recorded.numeroProtocolo },
    result: { name: asksResponsible ? 'IntroSelecaoResponsavel' : end, ...closing },
    ...appointmentsChanged,
  });
}

function* enterUrgentCare({ payload }: ReturnType<typeof gravarNovaConsultaProntoAtendimento>) {
  const { chaveUnica, numeroContrato } = payload.body.paciente ?? {};
  const pedido = { paciente: chaveUnica || numeroContrato, origem: EnumOrigemAtendimento.PRONTO_ATENDIMENTO };
  const failure = yield* enterQueue(pedido, payload);
  if (failure) return yield* fail(payload, failure);
  yield put(gravarNovaConsultaSuccess({}));
  const { changes, outdated } = appointmentsChanged;
  // The screen that chose the kind of appointment closes too. If the member has left, it stays, because they may have
  // opened a new one.
  const choice = isInFront(payload.remetente) ? ['SelecaoTipoConsulta'] : [];
  tellOutcome(payload.remetente, {
    done: queueEntered,
    result: { name: 'FilaEspera', ...closing },
    changes,
    outdated: [...outdated, ...choice],
  });
}

function* searchByName({ payload }: ReturnType<typeof fetchProfissionaisAgendas>) {
  const response: Answer<{ profissionaisAgendas?: Talvez<DiaAgenda[]> }> = yield call(
    api().load,
    payload.rota,
    {},
    payload.body,
  );
  if (!response.status) return void (yield put(fetchProfissionaisAgendasFailure(response.message)));
  yield put(fetchProfissionaisAgendasSuccess(toDays(response.data.data?.profissionaisAgendas)));
  openResult(payload.remetente, { name: 'ListaProfissionais', params: { profissionaisAgendasPrecarregados: true } });
}

/** Ends what is running, so that no answer reaches the next member. */
const LOGOUT = 'LOGOUT_SUCCESS';

export function* minhasConsultasSaga() {
  yield takeLatest('MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA', endedBy(LOGOUT, record));
  yield takeLatest('MINHAS_CONSULTAS:GRAVAR_NOVA_CONSULTA_PRONTO_ATENDIMENTO', endedBy(LOGOUT, enterUrgentCare));
  yield takeLatest(
    'MINHAS_CONSULTAS:FETCH_PROFISSIONAIS_AGENDAS',
    endedBy([LOGOUT, 'MINHAS_CONSULTAS:CLEAN_PROFISSIONAIS_AGENDAS'], searchByName),
  );
}
