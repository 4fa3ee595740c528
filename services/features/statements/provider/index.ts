/*
 * Serves providers their payments, income reports and capital quota. A handler reads its data from
 * the payments or records module, where an unknown key or id throws a 404, and passes it through
 * answer, which checks the member's profile and, if given one, the contract before wrapping the
 * data as the reply. Documents go out either by address or in base64, both from one shelf whose
 * own route is returned with the rest.
 */
import type { Member } from '../../../data/members.ts';
import type { Feature } from '../../../server/feature.ts';
import { forMembers, hub, Refusal } from '../../../server/route.ts';
import { documentShelf } from '../../billing/documents.ts';
import { configuration } from './configuration.ts';
import {
  paymentDetail,
  paymentDocument,
  paymentProduction,
  paymentStatement,
  paymentSummary,
  paymentTransactions,
} from './payments.ts';
import { capitalQuotas, incomeReports, recordDocument } from './records.ts';

const forContract = { ...forMembers, body: { contrato: { numeroContrato: 'text' } } } as const;
const forRecord = { ...forMembers, body: { idRegistro: 'id' } } as const;
const forPayment = { ...forMembers, body: { chavePagamento: 'id' } } as const;

/** Answers only the operator's own providers, and only for a contract of theirs. */
function answer<Data>({ payload }: Member, data: Data, contrato?: { numeroContrato: string }) {
  // A member without a perfis list is refused like one without the 'cooperado' profile, because
  // the optional chain yields undefined.
  if (!payload.usuarioLogado.perfis?.some(({ chavePerfil }) => chavePerfil === 'cooperado'))
    throw new Refusal(403, 'Este serviço é só para cooperados.');
  // Routes that pass no contract skip this check; a contract number must equal one of the member's
  // exactly.
  if (contrato && !payload.contratos?.some(({ numeroContrato }) => numeroContrato === contrato.numeroContrato))
    throw new Refusal(404, 'Não encontramos este contrato.');
  return { data };
}

/** What the operator paid to a member who is also its provider: payments, income reports and the capital quota. */
export function providerFeature(): Feature {
  const documents = documentShelf('cooperado');

  // Shared by the three views that need nothing but a payment's key; read throws when no payment
  // has it.
  const ofPayment = (path: string, read: (key: string | number) => object) =>
    hub({ ...forPayment, path, handle: ({ member, payload }) => answer(member, read(payload.chavePagamento)) });

  return {
    configuration,
    routes: [
      hub({
        ...forContract,
        path: '/rendimentos/lista',
        // The contract is only checked for belonging to the member; the reports don't depend on
        // it.
        handle: ({ member, payload }) => answer(member, { tipoRegistros: incomeReports() }, payload.contrato),
      }),
      hub({
        ...forRecord,
        path: '/rendimentos/detalhe',
        handle: ({ member, payload, url }) => {
          const document = recordDocument(incomeReports(), payload.idRegistro, member.payload.usuarioLogado.nome);
          return answer(member, documents.byAddress(url, document));
        },
      }),
      hub({
        ...forMembers,
        body: {},
        path: '/cota-capital/lista',
        handle: ({ member }) => answer(member, { tipoRegistros: capitalQuotas() }),
      }),
      hub({
        ...forRecord,
        path: '/cota-capital/detalhe',
        handle: async ({ member, payload }) => {
          const document = recordDocument(capitalQuotas(), payload.idRegistro, member.payload.usuarioLogado.nome);
          // Base64 content is awaited before it is wrapped, or the reply's data would be a
          // promise.
          return answer(member, await documents.inBase64(document));
        },
      }),
      hub({
        ...forContract,
        path: '/pagamentos/extrato',
        handle: ({ member, payload }) => answer(member, paymentStatement(), payload.contrato),
      }),
      ofPayment('/pagamentos/resumo', paymentSummary),
      ofPayment('/pagamentos/detalhe', paymentDetail),
      ofPayment('/pagamentos/producao', paymentProduction),
      hub({
        ...forMembers,
        body: { codigoRegistro: 'id' },
        path: '/pagamentos/transacoes',
        // The code is the one paymentDetail puts on itemised entries, not a payment key.
        handle: ({ member, payload }) => answer(member, paymentTransactions(payload.codigoRegistro)),
      }),
      hub({
        ...forPayment,
        path: '/pagamentos/pdf',
        handle: ({ member, payload, url }) =>
          answer(member, documents.byAddress(url, paymentDocument(payload.chavePagamento))),
      }),
      documents.route,
    ],
  };
}
