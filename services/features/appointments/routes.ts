import type { Agenda } from '../../../src/appointments/types.ts';
import { isDay } from '../../helpers/dates.ts';
import { forMembers, hub, Refusal } from '../../server/route.ts';
import { statuses } from './catalogue.ts';
import { permissions, uncancellable } from './data.ts';
import type { AppointmentStore } from './store.ts';

const ofOne = { ...forMembers, body: { idAgenda: 'id' } } as const;

function checkPeriod(from: string, to: string) {
  if (![from, to].every(isDay)) throw new Refusal(400, 'As datas devem ser "yyyy-MM-dd".');
  if (from > to) throw new Refusal(400, 'O período deve começar antes de terminar.');
}

function confirm(store: AppointmentStore, { idAgenda, status, configuracoes }: Agenda) {
  if (status?.encerrado || !configuracoes?.solicitaConfirmacao)
    return { confirmado: false, mensagem: 'Esta consulta não está aguardando confirmação.' };
  store.change(idAgenda, {
    status: statuses.confirmed,
    configuracoes: { ...configuracoes, solicitaConfirmacao: false, agendaConfirmada: true },
  });
  return { confirmado: true, mensagem: 'Sua presença está confirmada. Tenha um documento com foto à mão.' };
}

function cancel(store: AppointmentStore, { idAgenda, status, configuracoes }: Agenda) {
  if (status?.encerrado || !configuracoes?.permiteCancelar)
    return { cancelado: false, mensagem: 'Esta consulta não pode mais ser cancelada.' };
  if (uncancellable.includes(Number(idAgenda)))
    return { cancelado: false, mensagem: 'Esta consulta só pode ser cancelada por telefone, com o consultório.' };
  store.change(idAgenda, {
    status: { ...statuses.cancelled, motivo: 'Cancelada pelo beneficiário no aplicativo.' },
    configuracoes: { solicitaConfirmacao: false, agendaConfirmada: false, permiteCancelar: false },
  });
  return { cancelado: true, mensagem: 'O horário foi liberado. Quando quiser, marque uma nova consulta.' };
}

export const appointmentRoutes = (store: AppointmentStore) => [
  hub({
    ...forMembers,
    path: '/consultas/lista',
    body: { dataInicial: 'text', dataFinal: 'text' },
    handle: ({ member, payload: { dataInicial, dataFinal } }) => {
      checkPeriod(dataInicial, dataFinal);
      const agendas = store.of(member).filter(({ dataHora }) => {
        const day = dataHora?.slice(0, 10) ?? '';
        return dataInicial <= day && day <= dataFinal;
      });
      return { data: { agendas, configuracoes: permissions[member.payload.usuarioLogado.login] ?? {} } };
    },
  }),
  hub({
    ...ofOne,
    path: '/consultas/detalhe',
    handle: ({ member, payload }) => ({ data: store.find(member, payload.idAgenda) }),
  }),
  hub({
    ...ofOne,
    path: '/consultas/confirmar',
    sends: true,
    handle: ({ member, payload }) => ({ data: confirm(store, store.find(member, payload.idAgenda)) }),
  }),
  hub({
    ...ofOne,
    path: '/consultas/cancelar',
    sends: true,
    handle: ({ member, payload }) => ({ data: cancel(store, store.find(member, payload.idAgenda)) }),
  }),
];
