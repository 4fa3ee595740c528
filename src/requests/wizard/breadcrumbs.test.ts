import { getCrumbs } from './breadcrumbs';
import type { StepSolicitacao } from './types';

const family = { tipo: 'grupo_familiar', titulo: 'Quem', data: { nome: 'Iara' } };
const kind = { tipo: 'template_tipo', titulo: 'Tipo', data: { formulario: { idForm: '1', titulo: 'Do tipo' } } };
const form = { tipo: 'formulario', titulo: 'Passo', formulario: { idForm: '2', titulo: 'Dados' } };
const visitor = { tipo: 'identificacao', titulo: 'Você' };
const closing = { tipo: 'encerramento' };
const all = [family, kind, form, { tipo: 'termos' }, closing];

// An item that isn't reached stands in brackets.
test.each<[string, StepSolicitacao[], number, object, string]>([
  ['at the start', all, 0, {}, 'Quem (Tipo) (Dados)'],
  ['after the person was chosen', all, 1, {}, 'Iara Tipo (Dados)'],
  ["on the kind's form", all, 1, { formPage: true }, 'Iara Tipo Do tipo (Dados)'],
  ['after it', all, 2, {}, 'Iara Tipo Do tipo Dados'],
  ['on the terms', all, 3, {}, ''],
  ['of a single form', [form, closing], 0, {}, ''],
  ['of a single choice of kinds', [kind, closing], 0, {}, 'Tipo'],
  ['for a member', [visitor, form, closing], 1, {}, ''],
  ['for a visitor', [visitor, form, closing], 0, { isLogged: false }, 'Você (Dados)'],
])('the breadcrumb %s', (_, steps, current, more, expected) => {
  const crumbs = getCrumbs(steps, { current, formPage: false, isLogged: true, ...more });
  expect(crumbs.map(({ label, status }) => (status ? label : `(${label})`)).join(' ')).toBe(expected);
});
