/*
 * Builds the request templates of two operators and links features to the templates that they
 * open. Small helpers make the steps, template numbers them, and configuration hands the finished
 * templates to their operators. The form ids come from requestFormIds, and a template must take
 * them from its own operator's group.
 */
import type { Template } from '../../../data/template.ts';
import type { Configuration } from '../../../server/configuration.ts';
import { requestFormIds } from './forms.ts';

/**
 * The place is left out because template sets it from the order of the arguments.
 */
type Step = Omit<Template['steps'][number], 'ordem'>;
type Operator = keyof typeof requestFormIds;

/**
 * The other ids derive from the template's id: '702' gives the subject '4702' and the steps
 * '7021', '7022' and so on. Inserting a step therefore changes the ids of those after it, which
 * requests must send back as idStepConfig.
 */
const template = (id: string, chave: string, ...steps: Step[]): Template => ({
  chave,
  idTemplateSolicitacao: id,
  idConfigClienteAssunto: `4${id}`,
  steps: steps.map((step, index) => ({ ordem: index + 1, idSolicitacaoTemplateStep: `${id}${index + 1}`, ...step })),
});

const family: Step = { tipo: 'grupo_familiar', titulo: 'Para quem é o pedido?' };
const terms = (idTermosUso: string): Step => ({ tipo: 'termos', titulo: 'Termos', idTermosUso });
/**
 * The correction template reuses this shape under another tipo, which keeps that step out of the
 * forms that readRequest counts.
 */
const form = (idForm: string, titulo: string): Step => ({ tipo: 'formulario', titulo, formulario: { idForm, titulo } });
const closing = (titulo: string, descricao: string): Step => ({
  tipo: 'encerramento',
  titulo,
  descricao,
  mostraProtocolo: true,
});

const filledForm = (idForm: string, titulo: string) => ({
  idForm,
  titulo,
  descricao: 'Trouxemos o que consta no seu cadastro. Corrija o que mudou.',
});

/**
 * The two limits make readEntries accept one to three records, where a form without them takes
 * exactly one.
 */
const documents = (operator: Operator) => ({
  idForm: requestFormIds[operator].documents,
  titulo: 'Documentos',
  descricao: 'Um registro para cada documento, até três.',
  entradasMultiplas: true,
  entradasMaximas: 3,
});

/**
 * Kind '21' has a subject of its own, '4721', while '22' and '23' fall back to the template's
 * '4702'. Kind '23' has no form, so its item in a request needs just the id of the step.
 */
const card = template(
  '702',
  'segundaVia',
  family,
  {
    tipo: 'template_tipo',
    titulo: 'Motivo',
    descricao: 'Enquanto o cartão não chega, a carteirinha do aplicativo vale em toda a rede.',
    solicitacaoTemplateTipo: [
      {
        idSolicitacaoTemplateTipo: '21',
        assunto: 'Perda ou roubo',
        idConfigClienteAssunto: '4721',
        instrucoes: `<h3>Tenha em mãos</h3><ul><li>um documento de identidade com foto;</li>
          <li>em caso de roubo, o <b>boletim de ocorrência</b>.</li></ul><p>O cartão antigo deixa de valer hoje.</p>`,
        formulario: documents('zelumar'),
      },
      {
        idSolicitacaoTemplateTipo: '22',
        assunto: 'O cartão não chegou',
        formulario: filledForm(requestFormIds.zelumar.address, 'Endereço de entrega'),
      },
      {
        idSolicitacaoTemplateTipo: '23',
        assunto: 'Cartão danificado',
        instrucoes: '<p>Guarde o cartão antigo até o novo chegar. A troca não custa nada.</p>',
      },
    ],
  },
  terms('1270'),
  closing('Pedido enviado', 'O novo cartão chega em até 10 dias úteis.'),
);

/**
 * Two templates share this step. That works because template copies each step into a new object
 * instead of writing the numbering into it.
 */
const updated = closing('Recebemos seus dados', 'O cadastro é atualizado em até 2 dias úteis.');

/**
 * With an empty list of kinds a request must name no kind, and the form is taken from the step
 * itself.
 */
const withoutKinds = template(
  '703',
  'atualizacaoCadastral',
  family,
  {
    tipo: 'template_tipo',
    titulo: 'Cadastro',
    solicitacaoTemplateTipo: [],
    formulario: filledForm(requestFormIds.zelumar.registration, 'Endereço e contatos'),
  },
  updated,
);

/**
 * The id '703' is also that of withoutKinds. They don't clash, because templates are looked up
 * within one operator and these two belong to different ones.
 */
const ownData = template(
  '703',
  'meusDados',
  family,
  {
    tipo: 'template_tipo',
    titulo: 'O que quer atualizar?',
    solicitacaoTemplateTipo: [
      {
        idSolicitacaoTemplateTipo: '31',
        assunto: 'Endereço, e-mail ou telefone',
        formulario: filledForm(requestFormIds.brisalva.registration, 'Endereço e contatos'),
      },
      {
        idSolicitacaoTemplateTipo: '32',
        assunto: 'Nome ou documento',
        instrucoes: '<p>Fotografe o documento novo, frente e verso, em um lugar bem iluminado.</p>',
        formulario: documents('brisalva'),
      },
    ],
  },
  terms('2301'),
  updated,
);

const cancellation = template(
  '704',
  'cancelamentoPlano',
  family,
  form(requestFormIds.zelumar.reason, 'Motivo do cancelamento'),
  terms('1201'),
  closing('Pedido de cancelamento recebido', 'Enviamos o comprovante para o seu e-mail.'),
);

/** Visitors may send it too. */
const correction = (operator: Operator) =>
  template(
    '705',
    'correcaoPrestador',
    { ...form(requestFormIds[operator].contact, 'Seus dados'), tipo: 'identificacao' },
    form(requestFormIds[operator].correction, 'O que corrigir'),
    closing('Obrigado pelo aviso', 'Vamos conferir a informação com o prestador.'),
  );

const opens = (idTemplateSolicitacao: string) => ({ parametros: { idTemplateSolicitacao } });

/**
 * An id given to opens must be that of a template in the same operator's list, or the feature
 * would lead to a template that the look-up answers with 404.
 */
export const configuration: Configuration = {
  zelumar: {
    templates: [card, withoutKinds, cancellation, correction('zelumar')],
    funcionalidades: { '50': opens('702'), '16': opens('703'), '51': opens('704') },
  },
  brisalva: { templates: [ownData, correction('brisalva')], funcionalidades: { '16': opens('703') } },
};
