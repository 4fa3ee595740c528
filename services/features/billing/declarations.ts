import type { Member } from '../../data/members.ts';
import { inDays, isDay, yearsAgo } from '../../helpers/dates.ts';
import { forMembers, hub, Refusal } from '../../server/route.ts';
import { type DocumentShelf, writeDay } from './documents.ts';

function typesOf({ payload }: Member) {
  const ready = <T>(declaracoes: T[]) => (payload.contratos?.length ? declaracoes : []);
  return [
    {
      idTipoDeclaracao: 1,
      nome: 'Imposto de renda',
      ativaSelecaoPeriodo: false,
      declaracoes: ready(
        [1, 2, 3].map(yearsAgo).map((year) => ({
          idDeclaracao: year,
          titulo: `Informe de pagamentos ${year}`,
          subTitulo: `Para a declaração de ${year + 1}`,
        })),
      ),
    },
    {
      idTipoDeclaracao: 2,
      nome: 'Quitação de débitos',
      ativaSelecaoPeriodo: true,
      textoSelecaoPeriodo: 'Emitir quitação de outro período',
      declaracoes: ready([
        {
          idDeclaracao: 'quitacao-anual',
          idTipoDeclaracao: 2,
          titulo: `Quitação anual ${yearsAgo(2)}/${yearsAgo(1)}`,
          subTitulo: 'Mensalidades e coparticipações',
          dataInicial: `${yearsAgo(2)}-07-01`,
          dataFinal: `${yearsAgo(1)}-06-30`,
        },
      ]),
    },
    {
      idTipoDeclaracao: 3,
      nome: 'Permanência no plano',
      ativaSelecaoPeriodo: false,
      declaracoes: ready([
        { idDeclaracao: 'portabilidade', titulo: 'Carta de permanência e de carências cumpridas, para portabilidade' },
      ]),
    },
    {
      idTipoDeclaracao: 4,
      nome: 'Utilização do plano',
      ativaSelecaoPeriodo: true,
      textoSelecaoPeriodo: 'Escolher o período de utilização',
      declaracoes: [],
    },
  ];
}

const body = {
  'idDeclaracao?': 'id',
  'idTipoDeclaracao?': 'id',
  'dataInicial?': 'text',
  'dataFinal?': 'text',
} as const;

function titleOfReady(member: Member, id: string | number): string {
  const all = typesOf(member).flatMap<{ idDeclaracao: string | number; titulo: string }>(
    ({ declaracoes }) => declaracoes,
  );
  const found = all.find(({ idDeclaracao }) => idDeclaracao === id);
  if (!found) throw new Refusal(404, 'Não encontramos esta declaração.');
  return found.titulo;
}

function titleOfPeriod(member: Member, id: string | number | undefined, from = '', to = ''): string {
  const type = typesOf(member).find(({ idTipoDeclaracao }) => idTipoDeclaracao === id);
  if (!type?.ativaSelecaoPeriodo) throw new Refusal(400, 'Este tipo de declaração não é emitido por período.');
  if (![from, to].every(isDay)) throw new Refusal(400, 'As datas devem ser "yyyy-MM-dd".');
  if (from > to || to > inDays(0))
    throw new Refusal(400, 'O período deve começar antes de terminar, e terminar até hoje.');
  return `${type.nome} de ${writeDay(from)} a ${writeDay(to)}`;
}

export const declarationRoutes = (documents: DocumentShelf) => [
  hub({
    ...forMembers,
    path: '/declaracoes/lista',
    body: {},
    handle: ({ member }) => ({ data: { tipoDeclaracoes: typesOf(member) } }),
  }),
  hub({
    ...forMembers,
    path: '/declaracoes/detalhe',
    body,
    handle: async ({ member, operator, url, payload: { idDeclaracao, idTipoDeclaracao, dataInicial, dataFinal } }) => {
      const lines = [
        `${operator.aplicacao.operadoraNome} emite esta declaração a pedido de ${member.payload.usuarioLogado.nome}.`,
        '',
        `Emitida em ${writeDay(inDays(0))}. Documento de exemplo, sem valor legal.`,
      ];
      if (idDeclaracao !== undefined) {
        return { data: await documents.inBase64({ title: titleOfReady(member, idDeclaracao), lines }) };
      }
      const title = titleOfPeriod(member, idTipoDeclaracao, dataInicial, dataFinal);
      return { data: documents.byAddress(url, { title, lines }) };
    },
  }),
];
