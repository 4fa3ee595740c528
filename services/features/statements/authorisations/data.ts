/*
 * Expands short records into authorisations with their procedures and attachments. guidesOf picks
 * the records by the member's login; toDetail works out the person, the dates and the contract,
 * and takes the procedures from toEventos, while toTipoAnexos lists the attachments. Dates are
 * kept as days from today and computed on each call, so the samples keep their age. The ids of
 * procedures and attachments come from positions, so reordering a record's groups or files changes
 * them.
 */
import type { DetalheAutorizacao, Evento } from '../../../../src/statements/authorisations/types.ts';
import type { Member } from '../../../data/members.ts';
import { inDays } from '../../../helpers/dates.ts';
import { personOf } from '../byPeriod.ts';

/**
 * A guide passes its situation on to each of its procedures, so the two can't differ.
 */
const situations = {
  autorizada: { descricao: 'Autorizada', cor: '#1E7B4D' },
  realizada: { descricao: 'Realizada', cor: '#1F6FB2' },
  analise: { descricao: 'Em análise', cor: '#9A6700' },
  negada: { descricao: 'Negada', cor: '#A61B3C' },
};

/**
 * A field left out has a meaning of its own: without days there is no request date and no
 * authorisation, and without person the guide is the holder's.
 */
interface Guide {
  id: number;
  subject: string;
  situation: keyof typeof situations;
  /** From today. */
  days?: number;
  /** The place in the family group. */
  person?: number;
  /** Where it is not the person's. */
  contract?: string | null;
  /** The procedures by their group; without them, the subject alone. */
  groups?: Record<string, string[]>;
  /** The titles of the attachments by their type. */
  files?: Record<string, string[]>;
  /** Sent without protocol and requester. */
  bare?: boolean;
}

/**
 * The three groups hold 3, 2 and 1 procedures, so quantidadeEventos comes to 6. Pareceres is a
 * type of attachment with nothing in it.
 */
const checkUp = {
  groups: {
    Laboratório: ['Hemograma completo', 'Glicemia de jejum', 'Colesterol total e frações'],
    Imagem: ['Radiografia do tórax', 'Ultrassonografia do abdome total com estudo de fluxo das artérias renais'],
    Cardiologia: ['Eletrocardiograma'],
  },
  files: { Pedidos: ['Pedido médico', 'Justificativa clínica'], Laudos: ['Laudo anterior'], Pareceres: [] },
};

/**
 * The undefined in the type makes readers handle a login that has no guides.
 */
const guides: Record<string, Guide[] | undefined> = {
  marina: [
    { id: 4402, subject: 'Ressonância do joelho', situation: 'analise', days: -6, person: 1, bare: true },
    { id: 4401, subject: 'Exames de rotina', situation: 'autorizada', days: -2, ...checkUp },
    { id: 4403, subject: 'Fonoaudiologia', situation: 'realizada', days: -48, person: 3, files: { Laudos: [] } },
    { id: 4404, subject: 'Cirurgia refrativa', situation: 'negada', days: -110, person: 1 },
    { id: 4405, subject: 'Endoscopia', situation: 'realizada', days: -240 },
    { id: 4406, subject: 'acupuntura', situation: 'analise' },
    { id: 4407, subject: 'Tratamento de canal', situation: 'autorizada', days: -35, person: 4 },
    { id: 4408, subject: 'Atendimento em trânsito', situation: 'realizada', days: -70, contract: null },
    { id: 4409, subject: 'Do plano anterior', situation: 'realizada', days: -12, contract: '0410-100001' },
  ],
  heloisa: [{ id: 4501, subject: 'Densitometria óssea', situation: 'autorizada', days: -5 }],
  selma: [
    { id: 4601, subject: 'Exames de rotina', situation: 'autorizada', days: -3, ...checkUp },
    { id: 4602, subject: 'Fisioterapia', situation: 'analise', days: -25, person: 1, bare: true },
    { id: 4603, subject: 'Mamografia', situation: 'realizada', days: -140 },
  ],
};

/**
 * Without groups, the subject becomes the one procedure of a group called Procedimentos. A missing
 * day means that nothing was authorised, which sets the authorised quantity to 0.
 */
function toEventos({ id, subject, situation, groups = { Procedimentos: [subject] } }: Guide, day?: string): Evento[] {
  // Ids join the guide, the group and the place, counted from 0: the first image procedure of
  // guide 4401 gets '440110' and the code '94401101'. Groups and places must stay below ten, or
  // two ids could read the same. The second procedure of a group is the one that carries the extra
  // texts.
  return Object.entries(groups).map(([descricaoAgrupador, names], group) => ({
    descricaoAgrupador,
    ...(descricaoAgrupador === 'Imagem' && { textos: { titulo: 'Atenção', descricao: 'Leve os exames anteriores.' } }),
    procedimentos: names.map((descricao, place) => ({
      idEventoGuia: `${id}${group}${place}`,
      descricao,
      situacao: situations[situation],
      codigo: `9${id}${group}${place}1`,
      dataAutorizacao: day,
      quantidadeSolicitada: 1,
      quantidadeAutorizada: day ? 1 : 0,
      quantidadeExecutada: situation === 'realizada' ? 1 : 0,
      ...(situation === 'negada' && { textoGlosa: 'O grau informado está abaixo do que o plano cobre.' }),
      ...(place === 1 && {
        textoProcedimento: { titulo: 'Como é feito', descricao: 'Sem hora marcada, das 7h às 11h.' },
        textoObservacao: { titulo: 'Resultado', descricao: 'Fica pronto em 2 dias úteis.' },
      }),
    })),
  }));
}

function toDetail(member: Member, guide: Guide): DetalheAutorizacao {
  const { id, days, situation, bare } = guide;
  const [person, holder] = [personOf(member, guide.person), personOf(member)];
  // The test is against undefined because 0 is a valid value and stands for today. A refused guide
  // has a request date but no authorisation.
  const granted = days !== undefined && (situation === 'autorizada' || situation === 'realizada');
  // Authorisation falls one day after the request, and validity ends 60 days after that. Guide
  // 4401, requested 2 days ago, was authorised yesterday and is valid for another 59 days.
  const dataAutorizacao = granted ? inDays(days + 1) : undefined;
  const eventos = toEventos(guide, dataAutorizacao);
  const solicitante = {
    chaveUnica: holder.chaveUnica,
    nomeSolicitante: holder.nome,
    numeroCartaoSolicitante: holder.matricula,
    idTipoSolicitante: holder.tipo,
  };
  // The contract number has three cases: null leaves it out, as in guide 4408, a text replaces the
  // person's, as in 4409, and a missing field takes the person's. Null has to be tested first,
  // since ?? would treat it like a missing field.
  return {
    guia: {
      idAutorizacao: id,
      numeroPedido: `2200${id}`,
      numeroProtocolo: bare ? undefined : `4101000${id}`,
      descricaoTipoServico: guide.subject,
      tipoTratamento: 'Ambulatorial, eletivo',
      dataSolicitacao: days === undefined ? null : inDays(days),
      ...(granted && { senhaAutorizacao: `A7K${id}`, dataAutorizacao, dataValidade: inDays(days + 61) }),
      quantidadeEventos: eventos.flatMap(({ procedimentos }) => procedimentos).length,
    },
    situacao: situations[situation],
    chaveUnica: person.chaveUnica,
    nomeBeneficiario: person.nome,
    numeroCartaoBeneficiario: person.matricula,
    idTipoBeneficiario: person.tipo,
    numeroContrato: guide.contract === null ? undefined : (guide.contract ?? person.numeroContrato),
    solicitante: bare ? undefined : solicitante,
    prestador: { nome: 'Centro Médico Pedra Clara', especialidade: 'Diagnóstico e terapias' },
    ...(guide.groups && { textoPreparo: 'Jejum de 8 horas. Água está liberada.' }),
    eventos,
    ...(granted && { textoObservacao: { titulo: 'No dia', descricao: 'Leve um documento com foto e o pedido.' } }),
  };
}

/**
 * A guide without files gives undefined, while a type with an empty list is kept without
 * attachments. The ids join the guide, the type and the place: guide 4401 has '4401-00', '4401-01'
 * and '4401-10'.
 */
const toTipoAnexos = ({ id, files }: Guide) =>
  files &&
  Object.entries(files).map(([nome, titles], type) => ({
    nome,
    anexos: titles.map((titulo, place) => ({
      idAnexo: `${id}-${type}${place}`,
      titulo,
      descricao: 'Enviado pelo consultório junto com a guia.',
    })),
  }));

/**
 * A login without guides gets an empty list rather than an error.
 */
export const guidesOf = (member: Member) =>
  (guides[member.payload.usuarioLogado.login] ?? []).map((guide) => ({
    id: guide.id,
    detail: toDetail(member, guide),
    tipoAnexos: toTipoAnexos(guide),
  }));
