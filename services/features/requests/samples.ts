/*
 * Fills the request store with sample requests for three members. Small builders each return part
 * of a request: the person it is about, its status, its kind of view, its annotations or its form
 * answers. sample() merges these parts in order, and addSamples() hands the results to the store,
 * which fills in what they leave out. Dates are relative to the moment the samples are made.
 */
import type { AnotacaoOcorrencia } from '../../../src/requests/types.ts';
import { forms, savedAnswersId } from '../../data/formIds.ts';
import { beneficiariosOf, findMember } from '../../data/members.ts';
import { inDays } from '../../helpers/dates.ts';
import { expenseDocuments, savedExpenses } from '../forms/data/expenses.ts';
import { cancellable, type NewRequest, type Requests, statuses } from './store.ts';

type Operator = 'zelumar' | 'brisalva';

const at = (days: number, time = '09:30') => Date.parse(inDays(days, time));

const kinds = {
  cadastro: { id_funcionalidade: 16, tipo_ocorrencia_label: 'Atualização cadastral' },
  cartao: { id_funcionalidade: 50, tipo_ocorrencia_label: 'Segunda via do cartão' },
  cancelamento: { id_funcionalidade: 51, tipo_ocorrencia_label: 'Cancelamento de plano' },
  atendimento: { id_funcionalidade: 49, tipo_ocorrencia_label: 'Atendimento' },
};

/** The person at this place of a member's family group, with their contract. */
function about(login: string, place = 0): NewRequest {
  // The place must exist in the family group; one beyond its end gives undefined, and taking it
  // apart here throws.
  const { chaveUnica, dadosPessoais, dadosDoContrato } = beneficiariosOf(findMember(login).payload)[place];
  return {
    beneficiario: dadosPessoais?.nome,
    identificador_beneficiario: chaveUnica,
    numero_contrato_solicitacao: dadosDoContrato?.numeroContrato,
    perfil_usuario_chave: 'beneficiario',
  };
}

/**
 * Later parts win over earlier ones and over the defaults below. Request 5010 relies on this: its
 * last part sets data_registro to null in place of today's date. Merging changes only the new
 * object given to reduce, so shared parts such as the statuses stay as they are.
 */
const sample = (id: number, kind: keyof typeof kinds, assunto: string, days: number, ...more: NewRequest[]) =>
  more.reduce<NewRequest>((whole, part) => Object.assign(whole, part), {
    id_ocorrencia: id,
    ...kinds[kind],
    assunto,
    data_registro: at(days),
  });

const note = (time: number, tipo: number, mensagem: string, more?: AnotacaoOcorrencia): AnotacaoOcorrencia => ({
  data_registro: time,
  data_atualizacao: time,
  atendente: 'Joana Maresia',
  tipo,
  mensagem,
  ...more,
});

/**
 * The end is not included: 0 to 2 gives the first two documents, and 3 to 4 gives just the fourth.
 * The name fields are renamed to those that annotations use.
 */
const files = (operator: Operator, from: number, to: number) =>
  expenseDocuments(operator)
    .slice(from, to)
    .map(({ name, nameKey, ...file }) => ({ ...file, nome: name, key: nameKey }));

/**
 * Filtering comes before slicing, so the positions count only the saved expenses of this
 * operator's form. A range past the end, such as 0 to 20, gives as many as there are.
 */
function expenses(operator: Operator, from: number, to: number) {
  const idForm = forms[operator].expense;
  const saved = savedExpenses.filter(({ form }) => form === idForm).slice(from, to);
  return { idForm, idDatas: saved.map(({ id }) => id) };
}

const answers = (agrupador_label: string, form: { idForm: string; idDatas: string[] }) => ({
  idForm: form.idForm,
  agrupador_label,
  formularios: [form],
});

const ownData = { idForm: forms.samples.fields, idDatas: [savedAnswersId] };

/**
 * The notes must stay oldest first, since the store takes the request's update time from the last
 * one. With days = -3 they fall on day -3 at 09:31, one minute after the request itself, on day -2
 * at 10:05 and 16:40, and on day -1 at 08:15.
 */
const withHistory = (operator: Operator, days: number): NewRequest => ({
  anotacoes: [
    note(at(days, '09:31'), 1, 'Recebemos a sua solicitação.', { atendente: 'Atendimento automático' }),
    note(at(days + 1, '10:05'), 0, 'Conferimos os documentos enviados.', { arquivos: files(operator, 0, 2) }),
    note(at(days + 1, '16:40'), 2, '', { arquivos: files(operator, 3, 4) }),
    note(at(days + 2, '08:15'), 1, 'Sua solicitação está com a equipe de cadastro. O prazo é de 5 dias úteis.', {
      atendente: 'Maria Aparecida dos Reis Valdorim Albuquerque Neta',
    }),
  ],
});

/**
 * These choose how a request is viewed. Mode 3 is the one for which the chat history route returns
 * messages; a sample with none of the three gets the store's default, 2.
 */
const basic = { tipo_ocorrencia_modo_visualizacao: 1 };
const chat = { tipo_ocorrencia_modo_visualizacao: 3 };
const chatbot = { tipo_ocorrencia_modo_visualizacao: 4 };
const { emAnalise, concluida, negada, cancelada } = statuses;

/**
 * Several entries depend on what they omit or override. 5004 names no status, so the store makes
 * it "Aberta". 5012 takes only the beneficiary's name, so the lists group it under a null
 * contract. 5013 puts its contract number after marina's, which it replaces.
 */
function ofMarina(): NewRequest[] {
  const [marina, caio, teo, nina, dental] = [0, 1, 2, 3, 4].map((place) => about('marina', place));
  const longSubject = 'Dúvida sobre a carência para parto e o acompanhamento do recém-nascido no primeiro mês';
  return [
    sample(5001, 'atendimento', 'Despesas em viagem', -3, nina, emAnalise, cancellable, withHistory('zelumar', -3), {
      solicitacoes: [answers('Despesas informadas', expenses('zelumar', 0, 3))],
      abasAtendimento: [
        { id: 12, descricao: 'Parecer', formularios: [expenses('zelumar', 3, 4), ownData] },
        { id: 2, descricao: 'Comprovantes', formularios: [expenses('zelumar', 0, 20)] },
      ],
    }),
    sample(5002, 'atendimento', 'Conversa com a central', -5, marina, concluida, chat, withHistory('zelumar', -5)),
    sample(5003, 'atendimento', 'Assistente virtual', -8, marina, concluida, chatbot),
    sample(5004, 'cartao', 'Perda', -1, caio, cancellable, basic),
    sample(5005, 'cartao', 'Cartão danificado', -21, teo, concluida, withHistory('zelumar', -21)),
    sample(5006, 'cartao', 'Furto ou roubo', -64, marina, concluida),
    sample(5007, 'cartao', 'Perda', -190, nina, cancelada),
    sample(5008, 'cartao', 'Nome incorreto', -12, dental, emAnalise, { permite_cancelamento: true }),
    sample(5009, 'cadastro', 'Novo endereço', -40, marina, emAnalise, cancellable, {
      solicitacoes: [answers('Seus dados', ownData)],
    }),
    sample(5010, 'cadastro', 'e-mail e telefone', 0, caio, negada, { data_registro: null }),
    sample(5011, 'cancelamento', 'Mudança de cidade', -95, dental, cancelada),
    sample(5012, 'atendimento', longSubject, -30, concluida, basic, { beneficiario: marina.beneficiario }),
    sample(5013, 'cartao', 'Plano anterior', -400, marina, concluida, { numero_contrato_solicitacao: '0410-100001' }),
  ];
}

function ofSelma(): NewRequest[] {
  const [selma, bento] = [0, 1].map((place) => about('selma', place));
  return [
    sample(6001, 'cadastro', 'Inclusão de documentos', -4, bento, emAnalise, cancellable, withHistory('brisalva', -4)),
    sample(6002, 'cadastro', 'Conversa com a central', -9, selma, concluida, chat),
    sample(6003, 'cadastro', 'Assistente virtual', -15, selma, concluida, chatbot),
    sample(6004, 'cadastro', 'Novo telefone', -70, selma, concluida, basic),
  ];
}

/**
 * In 5101 the profile must come after about(), whose own "beneficiario" would otherwise win.
 */
const ofHeloisa = () => [
  sample(5101, 'cadastro', 'Dados do consultório', -6, about('heloisa'), { perfil_usuario_chave: 'cooperado' }),
  sample(5102, 'cartao', 'Perda', -18, about('heloisa'), concluida),
];

export function addSamples(requests: Requests) {
  // The keys are logins, which the loop passes to findMember().
  const byLogin = { marina: ofMarina(), selma: ofSelma(), heloisa: ofHeloisa() };
  for (const [login, samples] of Object.entries(byLogin)) {
    // The samples bring their own ids, so the store's counter doesn't move, and the first request
    // made later without an id gets 90001.
    for (const request of samples) requests.add(findMember(login), request);
  }
}
