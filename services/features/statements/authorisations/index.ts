/*
 * Answers a member's calls about authorisation guides: the list of a period, one guide, its
 * attachments and the documents made from either. The handlers written here search what guidesOf
 * returns for the calling member, and an id not found there ends in a 404 Refusal. The list passes
 * through toEntry to statementRoute, which filters by day and groups by contract, while detail,
 * attachments and PDF share the lookup in aboutGuide.
 */
import type { DetalheAutorizacao } from '../../../../src/statements/authorisations/types.ts';
import type { Member } from '../../../data/members.ts';
import { forMembers, hub, Refusal } from '../../../server/route.ts';
import { documentShelf } from '../../billing/documents.ts';
import { statementRoute } from '../byPeriod.ts';
import { guidesOf } from './data.ts';

type Guide = ReturnType<typeof guidesOf>[number];

function toEntry({ detail: { guia, situacao, chaveUnica, nomeBeneficiario, solicitante, numeroContrato } }: Guide) {
  // Setting senhaAutorizacao to undefined after the spread keeps it out of the list's JSON; the
  // detail route still returns it.
  const record = {
    guia: { ...guia, senhaAutorizacao: undefined },
    situacao,
    chaveUnica,
    nomeBeneficiario,
    solicitante,
  };
  // A missing contract becomes null, so such guides share one group, and a missing date becomes
  // undefined, which puts the guide in every period.
  return { numeroContrato: numeroContrato ?? null, day: guia?.dataSolicitacao ?? undefined, record };
}

const aboutGuide = (path: string, answer: (guide: Guide, url: string) => unknown) =>
  hub({
    ...forMembers,
    path: `/autorizacoes/${path}`,
    body: { idAutorizacao: 'id' },
    handle: ({ member, payload, url }) => {
      // Both ids are compared as text, so 12 finds '12'.
      const guide = guidesOf(member).find(({ id }) => String(id) === String(payload.idAutorizacao));
      if (!guide) throw new Refusal(404, 'Não encontramos esta autorização.');
      return { data: answer(guide, url) };
    },
  });

const describe = ({ guia, situacao, nomeBeneficiario, eventos }: DetalheAutorizacao) => [
  `Beneficiário: ${nomeBeneficiario}`,
  `Situação: ${situacao?.descricao}`,
  `Senha: ${guia?.senhaAutorizacao ?? 'não emitida'}`,
  '',
  ...(eventos ?? []).flatMap(({ procedimentos }) => procedimentos ?? []).map((one) => `${one.codigo} ${one.descricao}`),
];

function findAttachment(member: Member, id: string | number) {
  for (const { detail, tipoAnexos = [] } of guidesOf(member)) {
    // Attachments of all types are flattened, and the guide that holds the first match supplies
    // the number for the title.
    const anexo = tipoAnexos.flatMap(({ anexos }) => anexos).find(({ idAnexo }) => idAnexo === id);
    if (anexo) return { title: `${anexo.titulo} da guia ${detail.guia?.numeroPedido}`, lines: [anexo.descricao] };
  }
  throw new Refusal(404, 'Não encontramos este anexo.');
}

export function authorisationRoutes() {
  // One shelf both makes the documents and supplies the route returned last.
  const documents = documentShelf('autorizacoes');
  return [
    statementRoute('/autorizacoes/lista', (member) => guidesOf(member).map(toEntry)),
    aboutGuide('detalhe', ({ detail }) => detail),
    aboutGuide('anexos', ({ tipoAnexos }) => ({ tipoAnexos })),
    aboutGuide('pdf', ({ detail }, url) =>
      documents.byAddress(url, { title: `Guia ${detail.guia?.numeroPedido}`, lines: describe(detail) }),
    ),
    hub({
      ...forMembers,
      path: '/autorizacoes/anexo',
      body: { idAnexo: 'id' },
      handle: async ({ member, payload }) => ({
        data: await documents.inBase64(findAttachment(member, payload.idAnexo)),
      }),
    }),
    documents.route,
  ];
}
