import { inMonths } from '../../helpers/dates.ts';
import { makePdf } from '../../helpers/pdf.ts';
import { hub, Refusal, Reply, route } from '../../server/route.ts';

interface Magazine {
  id: number;
  title: string;
  /** File of the cover, among the operator's magazines. */
  cover?: string;
  /** Megabytes. */
  size?: number | string;
  monthsAgo?: number;
  /** Its file is gone from the server. */
  missing?: true;
}

const issues = [
  ['verao', 'Um verão sem sustos'],
  ['sono', 'O sono que repara'],
  ['coracao', 'Coração em dia'],
  ['prato', 'Mais cor no prato'],
  ['passo', 'Um passo de cada vez'],
  ['mente', 'Cuidar da mente'],
  ['infancia', 'Os primeiros mil dias'],
  ['sorriso', 'Sorrir faz bem'],
  ['vacinas', 'Vacinas para toda a vida'],
  ['idade', 'A melhor idade é agora'],
  ['agua', 'Água, o primeiro remédio'],
];

const areas: Record<string, Record<string, Magazine[]>> = {
  zelumar: {
    'Revista Maré': issues.map(([cover, title], index) => ({
      id: 1801 + index,
      title,
      cover,
      size: (24 + ((index * 7) % 19)) / 10,
      monthsAgo: index,
    })),
    'Manuais do plano': [
      { id: 1821, title: 'Manual do beneficiário', cover: 'beneficiario', size: '1,8', monthsAgo: 5 },
      { id: 1822, title: 'Guia da gestante', cover: 'gestante', size: 3, monthsAgo: 2, missing: true },
      {
        id: 1823,
        title: 'Reembolso passo a passo: documentos, prazos e respostas às dúvidas mais frequentes',
        cover: 'reembolso',
        size: 0.6,
        monthsAgo: 9,
      },
      { id: 1824, title: 'Glossário do plano' },
    ],
    'Relatórios anuais': [],
  },
  brisalva: {
    'Cadernos da Brisa': [
      { id: 1851, title: 'Seu plano, sem mistério', cover: 'plano', size: 1.2, monthsAgo: 1 },
      { id: 1852, title: 'Caminhar', cover: 'caminhar', size: 0.9, monthsAgo: 2, missing: true },
      { id: 1853, title: 'Horta em casa', cover: 'horta', size: 2.1, monthsAgo: 3 },
      { id: 1854, title: 'Boa noite', cover: 'noite', size: 1.4, monthsAgo: 4 },
      { id: 1855, title: 'Respirar', cover: 'respirar', size: 0.7, monthsAgo: 5 },
      { id: 1856, title: 'Em família', cover: 'familia', size: 1.9, monthsAgo: 6 },
      { id: 1857, title: 'Primeiros socorros', cover: 'socorros', size: 2.6, monthsAgo: 7 },
    ],
  },
};

const chapters = {
  'Para começar': 'Cuidar da saúde é feito de gestos pequenos, repetidos todos os dias. Escolha um só e comece hoje.',
  'O que diz a nossa equipe': 'Consultas de rotina encontram cedo o que, mais tarde, daria trabalho para tratar.',
  'No dia a dia': 'Beba água, mexa-se por meia hora, durma em horários regulares e reserve tempo para quem você gosta.',
  'Quando procurar ajuda': 'Um sintoma que não passa em poucos dias merece uma conversa com o seu médico.',
};

const pages = Array.from({ length: 4 }, () => Object.entries(chapters))
  .flat()
  .flatMap(([heading, text], index) => [`${index + 1}. ${heading}`, text, '']);

function find(operator: string, id: string | number) {
  const all = Object.entries(areas[operator] ?? {}).flatMap(([area, list]) => list.map((one) => ({ ...one, area })));
  return all.find((magazine) => String(magazine.id) === String(id));
}

const toAnswer = (url: string, operator: string, { id, title, cover, size, monthsAgo }: Magazine) => ({
  id_area_manuais: id,
  descricao: title,
  data_inicial: monthsAgo === undefined ? null : inMonths(-monthsAgo),
  arquivo_tamanho: size,
  arquivo_url: `${url}/publicacoes/${operator}/${id}.pdf`,
  capa_url: cover && `files/${operator}/magazines/${cover}.png`,
});

export const magazineRoutes = [
  hub({
    urlBase: 'cmsPublicacao',
    path: '/lista',
    body: {},
    handle: ({ url, operator }) => ({
      status: true,
      data: Object.entries(areas[operator.key]).map(([titulo, magazines]) => ({
        titulo,
        manuais_revistas: magazines.map((magazine) => toAnswer(url, operator.key, magazine)),
      })),
    }),
  }),
  hub({
    urlBase: 'cmsPublicacao',
    path: '/detalhe',
    body: { idAreaManuais: 'id' },
    handle: ({ url, operator, payload }) => {
      const magazine = find(operator.key, payload.idAreaManuais);
      if (!magazine) return { status: false, message: 'Esta publicação não está mais disponível.' };
      return { status: true, data: { ...toAnswer(url, operator.key, magazine), nome_categoria: magazine.area } };
    },
  }),
  route({
    name: 'publicacoes',
    path: '/publicacoes/:operator/:file',
    handle: async ({ params }) => {
      const magazine = find(params.operator, params.file.replace(/\.pdf$/, ''));
      if (!magazine || magazine.missing) throw new Refusal(404, 'Este arquivo não existe.');
      const pdf = await makePdf(magazine.title, [magazine.area, '', ...pages]);
      return new Reply(pdf, { headers: { 'Content-Type': 'application/pdf' } });
    },
  }),
];
