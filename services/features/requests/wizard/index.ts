/*
 * Provides the request templates, the data that fills their forms in advance and the call that
 * receives a new request. A request passes readRequest first; then its answers go into the shared
 * list of answers, and a record that refers to them by id goes into the shared requests. Because
 * the checks come before the first write, a request that they refuse leaves nothing behind.
 */
import type { Operator } from '../../../data/operator.ts';
import type { Feature, Shared } from '../../../server/feature.ts';
import { hub, insist, Refusal } from '../../../server/route.ts';
import { isRecord } from '../../../server/shape.ts';
import type { SavedAnswers } from '../../forms/data/definition.ts';
import { cancellable } from '../store.ts';
import { configuration } from './configuration.ts';
import { readRequest, requestShape } from './contract.ts';

const addresses: Record<string, object> = {
  zelumar: { rua: 'Rua das Gaivotas, 120', cidade: 'Enseada Serena' },
  brisalva: { rua: 'Travessa do Ipê Roxo, 45', cidade: 'Vale da Brisa' },
};

const prefill = hub({
  urlBase: 'formPreLoadData',
  body: {
    beneficiarioSelecionado: { 'chaveUnica?': 'text', 'numeroContrato?': 'text', 'integracao?': 'any' },
    idFuncionalidade: 'id',
    'idTipoSolicitacao?': 'id',
    idTipoOcorrencia: 'id',
  },
  // The address depends on the operator alone, not on the beneficiary named in the body. A visitor
  // gets an empty object.
  handle: ({ member, operator }) => ({ data: member ? { endereco: addresses[operator.key] } : {} }),
});

/**
 * Looks through the entries of both menus and one level of entries inside them. An id found in
 * neither gives undefined, and the request then has no label.
 */
const nameOf = ({ dashBoard, tabBar }: Operator, id: string) =>
  [...dashBoard, ...tabBar]
    .flatMap((entry) => [entry, ...(entry.funcionalidades ?? [])])
    .find((entry) => entry.id === id)?.nome;

/** The files of a filled form, as an annotation lists them. */
const filesOf = ({ data }: Pick<SavedAnswers, 'data'>) =>
  Object.values(data)
    .flat()
    .filter(isRecord)
    .filter(({ nameKey }) => nameKey)
    .map(({ name, nameKey, ...file }) => ({ ...file, nome: String(name), key: String(nameKey) }));

/** New requests: their templates, the data that fills their forms, and their arrival. */
export function wizardFeature({ requests, answers }: Shared): Feature {
  function save(entry: Omit<SavedAnswers, 'id'>) {
    // The number is the length of the list before the push, padded so that the id has 24
    // characters: the third answer gets 5f41dd000000000000000002. The ids stay unique as long as
    // nothing is removed from the list.
    const id = `5f41dd${String(answers.length).padStart(18, '0')}`;
    answers.push({ id, ...entry });
    return id;
  }

  const send = hub({
    urlBase: 'solicitacao',
    sends: true,
    headers: { id_funcionalidade: [] },
    body: requestShape,
    handle: ({ operator, member, headers, payload }) => {
      // Without this check, a member whose token no longer counts would be handled as a visitor.
      if (headers.authorization && !member) throw new Refusal(401, 'Sua sessão terminou. Entre novamente.');
      const idFuncionalidade = String(payload.idFuncionalidade);
      // The body's id is turned into text first, because the header is text and the comparison is
      // strict.
      insist(headers.id_funcionalidade !== idFuncionalidade && 'O cabeçalho "id_funcionalidade" difere do corpo.');
      const template = operator.templates.find((one) => one.idTemplateSolicitacao === payload.idTemplateSolicitacao);
      if (!template) throw new Refusal(404, 'Este modelo de solicitação não existe.');
      const { kind, forms, person, visitor } = readRequest(template, payload, member);

      // The subject is the kind's, or else the title of the first form: template '704' has no
      // kinds and gives 'Motivo do cancelamento'. Saving happens while this object is built, one
      // answer per record, so a form with three documents lists three ids in idDatas.
      const request = requests.add(member, {
        id_funcionalidade: Number(idFuncionalidade),
        tipo_ocorrencia_label: nameOf(operator, idFuncionalidade),
        assunto: kind?.assunto ?? forms[0]?.titulo,
        beneficiario: person?.dadosPessoais?.nome,
        identificador_beneficiario: payload.chaveUnica,
        numero_contrato_solicitacao: payload.numeroContrato,
        perfil_usuario_chave: member && 'beneficiario',
        ...(visitor && { solicitante: String(visitor.nome) }),
        ...cancellable,
        solicitacoes: forms.map(({ idForm, titulo, entries }) => ({
          idForm,
          agrupador_label: titulo,
          formularios: [{ idForm, idDatas: entries.map(save) }],
        })),
      });
      // The files of all records in all forms are joined into one list, since the annotation
      // belongs to the request as a whole.
      const arquivos = forms.flatMap(({ entries }) => entries.flatMap(filesOf));
      requests.annotate(request, {
        atendente: 'Atendimento automático',
        mensagem: 'Recebemos a sua solicitação.',
        arquivos,
      });
      return { data: { protocolo: request.record.protocolo } };
    },
  });

  return { configuration, routes: [prefill, send] };
}
