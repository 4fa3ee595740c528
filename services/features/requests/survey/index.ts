/*
 * Lets a member load a survey that was sent to them and answer it once. Both the template route
 * and the hub call find the dispatch through findOpen, so the same refusals apply to reading and
 * to sending. A submission must also match the client key, the template and the steps before the
 * dispatch is marked as answered. The set of answered dispatches lives inside surveyFeature, where
 * the routes and the control section share it.
 */
import type { Operator } from '../../../data/operator.ts';
import type { Feature } from '../../../server/feature.ts';
import { hub, insist, Refusal, route } from '../../../server/route.ts';
import { section } from '../../../server/sections.ts';
import { findFault, isRecord } from '../../../server/shape.ts';
import { allSurveys } from '../../forms/data/surveys.ts';
import { answersFault } from '../../forms/surveys.ts';
import { readAnswers } from '../wizard/answers.ts';
import { type Dispatch, dispatches, recordIdOf } from './data.ts';

const entry = { id: '56', key: 'pesquisa', nome: 'Pesquisas', label: 'Pesquisas', funcionalidade_interna: true };

/** One entry for each form and questionnaire, in the template's order. */
function checkSteps({ steps }: Dispatch, sent: unknown[]) {
  // Steps of other kinds take no answers, so they drop out before the count, and positions in the
  // sent list refer to what remains. With a form, a plain step and a questionnaire, two items are
  // due, and sent[1] belongs to the third step.
  const asked = steps.filter(({ tipo }) => tipo === 'form_identificacao' || tipo === 'questionario');
  insist(sent.length !== asked.length && '"steps" leva um item por formulário e por questionário.');
  for (const [index, { tipo, idRecurso }] of asked.entries()) {
    const step = sent[index];
    insist(findFault(step, { tipo: 'text', idRecurso: 'id', data: 'record' }, 'O passo'));
    // The comparison goes by position, so the right steps in another order are refused too. The
    // isRecord calls also narrow the unknown value for the lines below.
    if (!isRecord(step) || !isRecord(step.data) || step.tipo !== tipo || step.idRecurso !== idRecurso)
      throw new Refusal(400, 'Os passos não são os da pesquisa.');
    // An id that is not among the surveys is taken for a form's, and readAnswers refuses it with
    // 400 if no form has it either.
    const survey = allSurveys.find(({ id }) => id === idRecurso);
    if (survey) insist(answersFault(survey, step.data));
    else readAnswers(idRecurso, step.data);
  }
}

/** Satisfaction surveys: each is answered once. */
export function surveyFeature(): Feature {
  // Membership goes by object identity, so look-ups must use the very objects from dispatches, not
  // copies.
  const answered = new Set<Dispatch>();

  function findOpen(id: string | number, operator?: Operator) {
    // The template route passes the id as text and the hub call as a number, hence the comparison
    // as strings. Another operator's dispatch gets the same 404 as an unknown id.
    const found = dispatches.find((one) => String(one.id) === String(id) && one.operator === operator?.key);
    if (!found) throw new Refusal(404, 'Não encontramos esta pesquisa.');
    if (found.expired) throw new Refusal(403, 'Esta pesquisa expirou.');
    if (answered.has(found)) throw new Refusal(409, 'Esta pesquisa já foi respondida.');
    return found;
  }

  return {
    configuration: { brisalva: { dashBoard: [entry] } },
    routes: [
      route({
        name: 'templatePesquisa',
        path: '/privado/vexo/ocorrencia/v1/gan/setup/pesquisa',
        headers: { instancia_aplicacao: ['1', '2'] },
        query: { pesquisa_envio_id: 'text', bundle: 'text' },
        handle: ({ query, operator }) => ({ steps: findOpen(query.pesquisa_envio_id, operator).steps }),
      }),
      hub({
        urlBase: 'pesquisaEnvio',
        sends: true,
        member: true,
        body: {
          pesquisaEnvioId: 'number',
          clientKey: 'text',
          canal: 'text',
          steps: 'list',
          idTemplatePesquisa: 'number',
        },
        handle: ({ payload, operator }) => {
          const found = findOpen(payload.pesquisaEnvioId, operator);
          insist(payload.clientKey !== operator.aplicacao.clientKey && '"clientKey" não é a chave da operadora.');
          insist(payload.idTemplatePesquisa !== found.idTemplatePesquisa && 'O modelo não é o deste envio.');
          checkSteps(found, payload.steps);
          // This comes last because the checks above throw: a refused submission leaves the survey
          // open for another try.
          answered.add(found);
          return { data: {} };
        },
      }),
    ],
    control: [
      section({
        name: 'surveys',
        title: 'Pesquisas (envie em "Notificações", com a funcionalidade 56 e o registro abaixo)',
        buttons: { reopen: { label: 'Reabrir as respondidas', press: () => answered.clear() } },
        show: () =>
          dispatches.map((one) => ({
            text: `${one.about}${answered.has(one) ? ' (respondida)' : ''}: ${recordIdOf(one)}`,
          })),
        reset: () => answered.clear(),
      }),
    ],
  };
}
