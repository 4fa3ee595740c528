import { type Field, type Form, formOf, options } from '../../forms/data/definition.ts';
import { type Indicator, indicators } from './catalogue.ts';

export const formIdOf = (operator: string, { codigo }: Indicator) =>
  `${operator === 'zelumar' ? '5f4101' : '5f4202'}000000000000061${codigo}`;

function measure({ codigo, question, choices, range, decimals, unit, descricao }: Indicator): Field {
  const field = { key: String(codigo), label: question, description: descricao };
  if (choices) {
    const data = { sourceType: 'values', sourceValues: options(...choices) } as const;
    return { ...field, type: 'radio', validate: { required: true }, data };
  }
  return {
    ...field,
    type: 'number',
    inputType: decimals ? 'numberPunctuation' : 'number',
    suffix: unit,
    validate: { required: true, min: range?.[0], max: range?.[1] },
    data: decimals ? { precision: decimals, decimal: ',', thousands: '.' } : {},
  };
}

const remark: Field = { key: 'observacao', type: 'textarea', label: 'Quer contar algo à equipe?', rows: 3, data: {} };

export const indicatorForms: Form[] = (['zelumar', 'brisalva'] as const).flatMap((operator) =>
  indicators
    .filter(({ question }) => question)
    .map((indicator) => ({
      ...formOf(operator),
      id: formIdOf(operator, indicator),
      nome: indicator.nome,
      components: [measure(indicator), remark],
    })),
);
