/*
 * Makes the event posts of two operators, with dates counted in days from the present, so that
 * both coming and past events exist whenever it runs. Posts are built by functions, not kept as
 * constants, so each call of `events` gives new objects.
 */
import { inDays } from '../../helpers/dates.ts';
import type { Post, PostType } from './posts.ts';

export const EVENTS_TYPE = 50;

/**
 * Leaves out the entry for a missing date or place instead of sending an empty value. Attendance
 * relies on this: without `data_evento` an event stays open for confirmation.
 */
export const eventData = (when?: string, where?: string) => [
  ...(when ? [{ chave: 'data_evento', valor: when }] : []),
  ...(where ? [{ chave: 'endereco', valor: where }] : []),
];

/**
 * `more` is spread last and so can replace any default. Publication lies 60 days back, before even
 * the oldest event, at 35 days back.
 */
const event = (id: number, titulo: string, picture: string, text: string, more: Partial<Post>): Post => ({
  id,
  titulo,
  formato: 1,
  data_publicacao: `${inDays(-60)} 09:00:00`,
  foto_principal_url: `files/zelumar/posts/${picture}.jpg`,
  conteudo: `<p>${text}</p><p>Na chegada, faça o check in pelo aplicativo, com o código QR da recepção.</p>`,
  ...more,
});

const auditorium = 'Auditório Maré Alta, Rua das Gaivotas, 410';

/**
 * The posts cover distinct cases: 502 has a T in its date and is already confirmed, 503 has no
 * place, 504 and 505 are over, and 506 has no date.
 */
const zelumar = (): Post[] => [
  event(501, 'Jornada de cardiologia', 'coracao', 'Uma noite de casos clínicos e novidades em prevenção.', {
    categorias_nomes: ['Educação médica'],
    metaDados: eventData(`${inDays(3)} 19:30:00`, auditorium),
  }),
  event(502, 'Assembleia geral dos cooperados', 'praia', 'Na pauta, as contas do ano e a nova unidade.', {
    metaDados: eventData(`${inDays(12)}T18:00:00`, 'Centro de Convenções da Enseada'),
    confirmedAt: Date.parse(inDays(-2, '14:00')),
  }),
  event(503, 'Conversa on-line: sono e plantões', 'sono', 'O endereço da sala chega por e-mail, na véspera.', {
    metaDados: eventData(`${inDays(20)} 20:00:00`),
  }),
  event(
    504,
    'Encontro de atualização em imunizações para equipes de atenção primária, pediatria e geriatria',
    'vacina',
    'O novo calendário de vacinas, faixa por faixa.',
    { metaDados: eventData(`${inDays(-6)} 08:30:00`, `${auditorium}, bloco B, terceiro andar, Porto das Gaivotas`) },
  ),
  event(505, 'Caminhada da Orla', 'caminhada', 'Cinco quilômetros à beira-mar, com toda a família.', {
    metaDados: eventData(`${inDays(-35)} 07:00:00`, 'Farol da Enseada'),
  }),
  event(506, 'Oficina de culinária', 'alimentacao', 'A data será anunciada em breve.', {
    metaDados: eventData(undefined, 'Cozinha-escola Zelumar'),
  }),
];

const brisalva = (): Post[] => [
  event(551, 'Piquenique do Clube da Brisa', 'alimentacao', 'Traga uma toalha; as frutas são por nossa conta.', {
    metaDados: eventData(`${inDays(5)} 10:00:00`, 'Parque dos Cata-Ventos'),
  }),
];

export const events = (): Record<string, PostType> => ({
  zelumar: { id: EVENTS_TYPE, nome: 'Eventos', posts: zelumar() },
  brisalva: { id: EVENTS_TYPE, nome: 'Encontros', posts: brisalva() },
});
