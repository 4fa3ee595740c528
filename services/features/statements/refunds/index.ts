/*
 * Serves the list of a member's refunds and the detail of one of them. Both routes start from
 * refundsOf, so the totals in the list are those of the detail. The detail also passes through
 * withAttachments, which gets the same document shelf whose route is registered here.
 */
import type { RegistroReembolso } from '../../../../src/statements/refunds/types.ts';
import { forMembers, hub, Refusal } from '../../../server/route.ts';
import { documentShelf } from '../../billing/documents.ts';
import { statementRoute } from '../byPeriod.ts';
import { withAttachments } from './attachments.ts';
import { refundsOf } from './data.ts';

function toEntry({ id, nome, detail }: ReturnType<typeof refundsOf>[number]) {
  const { descricaoTipoServico, numeroProtocolo, numeroGuiaReembolso, chaveUnica, situacao, dataSolicitacao } = detail;
  const record: RegistroReembolso = {
    idReembolso: id,
    descricaoTipoServico,
    numeroProtocolo,
    numeroGuiaReembolso,
    chaveUnica,
    situacao,
    dataSolicitacao,
    nomeBeneficiario: nome,
    valorSolicitado: detail.valorTotalSolicitado,
    valorReembolsado: detail.valorTotalReembolsado,
  };
  // The day is the request's timestamp without its time. It is undefined for a refund without a
  // request date.
  return { numeroContrato: detail.numeroContrato ?? null, day: dataSolicitacao?.slice(0, 10), record };
}

export function refundRoutes() {
  const documents = documentShelf('reembolsos');
  return [
    statementRoute('/reembolsos/lista', (member) => refundsOf(member).map(toEntry)),
    hub({
      ...forMembers,
      path: '/reembolsos/detalhe',
      body: { idReembolso: 'id', 'numeroGuiaReembolso?': 'id' },
      handle: ({ member, url, payload: { idReembolso, numeroGuiaReembolso } }) => {
        // The search covers only the member's own refunds, so another member's id ends in the 404.
        // Both ids are compared as text.
        const refund = refundsOf(member).find(({ id }) => String(id) === String(idReembolso));
        if (!refund) throw new Refusal(404, 'Não encontramos este reembolso.');
        // The guide is optional and checked only when sent. A refund under analysis has no guide
        // yet, so sending one with it is refused.
        if (numeroGuiaReembolso && numeroGuiaReembolso !== refund.detail.numeroGuiaReembolso) {
          throw new Refusal(400, 'A guia e o identificador não são do mesmo reembolso.');
        }
        return { data: withAttachments(refund.detail, documents, url) };
      },
    }),
    documents.route,
  ];
}
