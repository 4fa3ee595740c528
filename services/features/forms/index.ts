/*
 * Puts together the routes of the form service, including those for surveys. Routes for forms go
 * through `findForm`, which ties a form to its client key, while lists and operator calls only
 * need a key that exists. Saved answers live in the `answers` array shared with the rest of the
 * server, so what `saveForm` adds can be read by `formData` at once. Faults are thrown as a
 * `Refusal` with a status: 404 for what is not found, 400 for answers that do not fit.
 */
import type { Feature, Shared } from '../../server/feature.ts';
import { Refusal, route } from '../../server/route.ts';
import { answerFault } from './answers.ts';
import { errorMessages, type Form, fieldsOf } from './data/definition.ts';
import { allForms, savedAnswers } from './data/index.ts';
import { findResource } from './data/resources.ts';
import { callOperator } from './middleware.ts';
import { queryResource } from './resources.ts';
import { surveyRoutes } from './surveys.ts';

const base = '/privado/vexo/form_builder/v1/gan/:clientKey';
/**
 * Taken from the forms, so an operator that has none is unknown to `checkKey`.
 */
const clientKeys = new Set(allForms.map(({ clientKey }) => clientKey));

/** The form service: definitions, answers, lists for select fields and the way to the operator's own services. */
export function formsFeature({ answers, signatures }: Shared): Feature {
  // Adds to the shared array itself, so other holders of it see the samples too. A second call
  // would add them again.
  answers.push(...savedAnswers);

  return {
    routes: [
      ...surveyRoutes(base),
      route({
        name: 'form',
        path: `${base}/form/:id`,
        query: { 'v?': 'text' },
        handle: ({ params, query }) => {
          // Takes out what must not reach the reply through the spread below: the client key, the
          // version and the earlier versions.
          const { id, clientKey: _owner, version, earlier, ...definition } = findForm(params);
          // Without `v` the current version is served. A `v` that is not a number becomes NaN,
          // matches no version and ends in the 404.
          const formVersion = Number(query.v ?? version);
          const components = formVersion === version ? definition.components : earlier?.[formVersion];
          if (!components) throw new Refusal(404, 'Este formulário não tem esta versão.');
          // `components` must come after the spread, or the current questions would replace those
          // of an earlier version.
          return { status: true, data: { _id: id, formVersion, errorMessages, ...definition, components } };
        },
      }),
      route({
        name: 'formData',
        path: `${base}/form/:id/data/:idData`,
        handle: ({ params }) => {
          const form = findForm(params);
          // The id alone is not enough: answers asked for under another form count as not found.
          const saved = answers.find(({ id, form: owner }) => id === params.idData && owner === form.id);
          if (!saved) throw new Refusal(404, 'Estas respostas não existem.');
          // Addresses are signed at each reading; `saveForm` stores the answers as they came.
          return { status: true, data: { formVersion: saved.formVersion, data: signatures.signAddresses(saved.data) } };
        },
      }),
      route({
        name: 'saveForm',
        method: 'POST',
        path: `${base}/form/:id/data`,
        headers: { 'Content-Type': ['application/json'] },
        body: 'record',
        handle: ({ params, payload }) => {
          const form = findForm(params);
          const fault = answerFault(fieldsOf(form), payload);
          if (fault) throw new Refusal(400, fault);
          // Numbered by the entries already held: with 7 in the array the id ends in 7, padded to
          // 24 characters in all. This relies on entries never being removed, or ids would repeat.
          const id = `5f41bb${String(answers.length).padStart(18, '0')}`;
          answers.push({ id, form: form.id, formVersion: form.version, data: payload });
          return { status: true, data: { _id: id, formVersion: form.version } };
        },
      }),
      route({
        name: 'resource',
        path: `${base}/resource/:id/data`,
        headers: { order: ['asc', 'desc'], orderfield: [] },
        handle: ({ params, headers }) => {
          // A resource is found by its id alone, so the key only has to exist.
          checkKey(params.clientKey);
          const resource = findResource(params.id);
          if (!resource) throw new Refusal(404, 'Este recurso não existe.');
          return { status: true, data: queryResource(resource, headers) };
        },
      }),
      route({
        name: 'formRequest',
        method: 'POST',
        path: `${base}/request`,
        headers: { Accept: ['application/json'], 'Content-Type': ['application/json'] },
        body: { header: 'record', url: 'text', body: 'record', 'securityGroup?': 'text' },
        handle: ({ params, payload }) => {
          checkKey(params.clientKey);
          return callOperator(payload);
        },
      }),
    ],
  };
}

function checkKey(clientKey: string) {
  if (!clientKeys.has(clientKey)) throw new Refusal(404, 'Esta chave de cliente não existe.');
}

function findForm({ clientKey, id }: Record<string, string>): Form {
  checkKey(clientKey);
  // Both must match, so a form of another operator gets the same answer as one that does not
  // exist.
  const form = allForms.find((candidate) => candidate.id === id && candidate.clientKey === clientKey);
  if (!form) throw new Refusal(404, 'Este formulário não existe.');
  return form;
}
