import { activityButton, educationalButton } from './button';
import type { AtividadeDetalhe } from './types';

const activity = (codigo: number, situacao: number, tipoAtividade: AtividadeDetalhe['tipoAtividade']) => ({
  codigoAtividade: 1,
  situacao: { codigo: situacao },
  tipoAtendimento: { classificacaoTipoAtendimento: { codigo } },
  tipoAtividade,
});

const form = { idformulario: 'f' };
const course = { curso: { codigoCurso: 9 } };
const textos = {
  textoBotaoDetalheAtividadeVisitaPresencial: 'Visita',
  textoBotaoDetalheAtividadeAnaliseFichaParticipante: 'Ficha',
  textoBotaoDetalheAtividadesEducacionais: 'Oficina',
};

test.each([
  ['a follow-up call', 6, 0, form, undefined],
  ['another kind', 9, 0, form, undefined],
  ['a finished visit', 3, 4, {}, { label: 'Visita', disabled: true }],
  ['a visit with a course', 3, 0, course, { label: 'Visita', disabled: false }],
  ['a finished one whose text is not configured', 2, 5, form, { disabled: false }],
  ['a review', 7, 0, form, { label: 'Ficha', disabled: false }],
  ['a review without a form', 7, 0, {}, { label: 'Ficha', disabled: true }],
  ['a course', 10, 0, course, { label: 'INSCREVER EM CURSO', disabled: false }],
  ['a lesson whose course is 0', 10, 0, { curso: { codigoCurso: 0 } }, { label: 'Oficina', disabled: false }],
])('the button of %s', (_, codigo, situacao, tipo, button) => {
  expect(activityButton(activity(codigo, situacao, tipo), textos)).toEqual(button);
});

test.each([
  [9, 0, form, { label: 'CONCLUIR ATIVIDADE', disabled: false }],
  [9, 0, {}, { label: 'CONCLUIR ATIVIDADE', disabled: true }],
  [9, 6, form, { label: 'CONCLUIR ATIVIDADE', disabled: true }],
  [7, 0, form, { disabled: true }],
  [2, 0, {}, { disabled: false }],
])('the button of an educational activity classified %i in situation %i with %j', (codigo, situacao, tipo, button) => {
  expect(educationalButton(activity(codigo, situacao, tipo))).toEqual(button);
});
