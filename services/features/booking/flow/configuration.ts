import { contactFormsOf } from './forms.ts';
import { brisalvaTexts, zelumarTexts } from './texts.ts';

const idsOf = (operator: keyof typeof contactFormsOf) =>
  Object.fromEntries(Object.entries(contactFormsOf[operator]).map(([name, { id }]) => [name, id]));

export const zelumarFlow = {
  idTermoUsoConsultaPresencial: '1253',
  formularios: idsOf('zelumar'),
  textos: zelumarTexts,
};
export const brisalvaFlow = {
  idTermoUsoConsultaPresencial: '2353',
  formularios: idsOf('brisalva'),
  textos: brisalvaTexts,
};
