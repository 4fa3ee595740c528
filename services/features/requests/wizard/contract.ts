/*
 * Holds a request against its template and turns it into the chosen kind, the filled forms, the
 * person and the visitor's answers. readRequest settles the kind first, because the kind decides
 * which form a step of type template_tipo takes. It then pairs the sent forms with the steps by
 * position, and reads the person and the visitor last. A failed check throws, so the caller gets
 * no partial result.
 */
import { beneficiariosOf, type Member } from '../../../data/members.ts';
import type { Template } from '../../../data/template.ts';
import { insist, Refusal } from '../../../server/route.ts';
import { findFault, isRecord, type Read } from '../../../server/shape.ts';
import { readAnswers } from './answers.ts';

/**
 * The Payload type is derived from this object, and "as const" keeps the literal types which that
 * needs.
 */
export const requestShape = {
  formularios: 'list',
  'idSolicitacaoTemplateTipo?': 'id',
  'chaveUnica?': 'text',
  'numeroContrato?': 'text',
  idTemplateSolicitacao: 'id',
  idConfigClienteAssunto: 'id',
  idTipoOcorrencia: 'id',
  idFuncionalidade: 'id',
  'identificacao?': { idForm: 'text', formData: 'record' },
} as const;

type Payload = Read<typeof requestShape>;
type Step = Template['steps'][number];

const findStep = ({ steps }: Template, kind: Step['tipo']) => steps.find(({ tipo }) => tipo === kind);

function readKind(template: Template, { idSolicitacaoTemplateTipo: id, idConfigClienteAssunto }: Payload) {
  const kinds = findStep(template, 'template_tipo')?.solicitacaoTemplateTipo ?? [];
  const kind = kinds.find(({ idSolicitacaoTemplateTipo }) => idSolicitacaoTemplateTipo === id);
  // A template with kinds needs one of their ids, and a template without kinds accepts none.
  // Template '702' refuses a request that leaves the id out, while Zelumar's '703', whose list is
  // empty, refuses one that sends it.
  insist(!kind && (kinds.length > 0 || id !== undefined) && 'Este tipo de solicitação não é do modelo.');
  const subject = kind?.idConfigClienteAssunto ?? template.idConfigClienteAssunto;
  insist(idConfigClienteAssunto !== subject && '"idConfigClienteAssunto" não é o do tipo nem o do modelo.');
  return kind;
}

function readPerson(template: Template, { chaveUnica, numeroContrato }: Payload, member?: Member) {
  const isAsked = Boolean(findStep(template, 'grupo_familiar'));
  insist(isAsked !== Boolean(chaveUnica ?? numeroContrato) && 'O beneficiário vai quando o modelo o pede, e só então.');
  if (!isAsked) return undefined;
  if (!member) throw new Refusal(401, 'Entre para fazer esta solicitação.');
  const hasContract = member.payload.contratos?.some((contract) => contract.numeroContrato === numeroContrato);
  const person = beneficiariosOf(member.payload).find((entry) => entry.chaveUnica === chaveUnica);
  if (!hasContract) throw new Refusal(403, 'Este contrato não é seu.');
  return person;
}

function readVisitor(template: Template, { identificacao }: Payload, member?: Member) {
  // For a member the expected id is undefined, so sending any form id is refused. For a visitor it
  // is the template's, so leaving the identification out is refused where the template has that
  // step.
  const idForm = member ? undefined : findStep(template, 'identificacao')?.formulario?.idForm;
  insist(identificacao?.idForm !== idForm && 'A identificação é só de visitantes, com o formulário do modelo.');
  return identificacao && readAnswers(idForm, identificacao.formData).data;
}

function readEntries(step: Step, form: Step['formulario'], sent: unknown) {
  // The form's id and records are required just where the step has a form; otherwise the id of the
  // step is enough.
  const shape = { idStepConfig: 'id', ...(form && ({ idForm: 'text', formData: 'list' } as const)) } as const;
  insist(findFault(sent, shape, `O formulário de "${step.titulo}"`));
  const { idStepConfig, idForm, formData } = isRecord(sent) ? sent : ({} as Record<string, unknown>);
  insist(idStepConfig !== step.idSolicitacaoTemplateStep && 'Os formulários vão na ordem dos passos.');
  if (!form || !Array.isArray(formData)) return [];
  insist(idForm !== form.idForm && `"${step.titulo}" leva outro formulário.`);
  // Without entradasMaximas the limit is the number sent, which means no upper limit. An empty
  // list is still refused by the next line.
  const most = form.entradasMultiplas ? (form.entradasMaximas ?? formData.length) : 1;
  insist((formData.length === 0 || formData.length > most) && `"${form.titulo}" tem registros de mais ou de menos.`);
  // The result is a list of one, or the empty list above, so that flatMap in readRequest drops
  // steps without a form.
  return [{ ...form, entries: formData.map((data) => readAnswers(idForm, data)) }];
}

/** Checks a request against its template, and returns its contents. */
export function readRequest(template: Template, payload: Payload, member?: Member) {
  const kind = readKind(template, payload);
  // The filter returns a new array, so sorting it leaves the shared template's own order alone.
  const steps = template.steps
    .filter(({ tipo }) => tipo === 'formulario' || tipo === 'template_tipo')
    .sort((a, b) => a.ordem - b.ordem);
  insist(
    payload.formularios.length !== steps.length && '"formularios" leva um item por passo de formulário ou de tipo.',
  );
  // A chosen kind replaces the step's form even when it has none itself: kind '23' yields no form,
  // and nothing falls back to the step.
  const forms = steps.flatMap((step, index) =>
    readEntries(step, (step.tipo === 'template_tipo' && kind ? kind : step).formulario, payload.formularios[index]),
  );
  return {
    kind,
    forms,
    person: readPerson(template, payload, member),
    visitor: readVisitor(template, payload, member),
  };
}
