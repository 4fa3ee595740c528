/*
 * Adds a few finished service requests to the request store, so that members have some history
 * beside their refunds. Each sample names its member by login and its beneficiary by place in the
 * family, and both are looked up when the function runs.
 */
import { findMember } from '../../data/members.ts';
import { inDays } from '../../helpers/dates.ts';
import { type Requests, statuses } from '../requests/store.ts';
import { personOf } from './byPeriod.ts';

const refund = { id_funcionalidade: 10, tipo_ocorrencia_label: 'Reembolso' };
const authorisation = { id_funcionalidade: 31, tipo_ocorrencia_label: 'Autorização' };

const samples = [
  // Late on the day of a refund.
  {
    login: 'marina',
    person: 3,
    days: -45,
    time: '23:30',
    id_ocorrencia: 5201,
    ...refund,
    assunto: 'Exame fora da rede',
  },
  {
    login: 'marina',
    person: 3,
    days: -48,
    time: '10:00',
    id_ocorrencia: 5202,
    ...authorisation,
    assunto: 'Mais sessões',
  },
  {
    login: 'selma',
    person: 1,
    days: -80,
    time: '14:10',
    id_ocorrencia: 6201,
    ...authorisation,
    assunto: 'Pedido médico',
  },
];

export function addSampleRequests(requests: Requests) {
  // The four named fields only serve to find the person and the moment; the rest goes into the
  // stored record as it is. The status is spread after it, so its fields win over a sample's own.
  for (const { login, person, days, time, ...record } of samples) {
    const member = findMember(login);
    const { nome, chaveUnica, numeroContrato } = personOf(member, person);
    requests.add(member, {
      ...record,
      ...statuses.concluida,
      data_registro: Date.parse(inDays(days, time)),
      beneficiario: nome,
      identificador_beneficiario: chaveUnica,
      numero_contrato_solicitacao: numeroContrato,
      perfil_usuario_chave: 'beneficiario',
    });
  }
}
