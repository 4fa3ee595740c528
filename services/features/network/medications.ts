import { matches } from '../../helpers/text.ts';
import { hub, Refusal } from '../../server/route.ts';
import { plans } from './catalogue.ts';

interface Drug {
  nomeMedicamento: string;
  principioAtivo: string;
  descricao?: string;
  /** Percent; without one the detail has no further information. */
  desconto?: number;
  /** Also for the dental plan. */
  dental?: boolean;
}

const drug = (nomeMedicamento: string, principioAtivo: string, more: Partial<Drug>): Drug => ({
  nomeMedicamento,
  principioAtivo,
  ...more,
});

const drugs = [
  drug('Alivanor 500 mg', 'Dipirona monoidratada', {
    descricao: 'Caixa com 20 comprimidos.',
    desconto: 40,
    dental: true,
  }),
  drug('Alivanor Gotas 500 mg/ml', 'Dipirona monoidratada', {
    descricao: 'Frasco de 20 ml.',
    desconto: 35,
    dental: true,
  }),
  drug(
    'Bactivela 875 mg + 125 mg, comprimidos revestidos de liberação prolongada, embalagem hospitalar fracionável',
    'Amoxicilina + clavulanato de potássio',
    {
      descricao:
        'Caixa com 14 comprimidos. Vendido somente com a receita em duas vias, das quais uma fica na farmácia. O desconto vale para uma caixa por receita.',
      desconto: 25,
      dental: true,
    },
  ),
  drug('Brandovex 50 mg', 'Losartana potássica', { descricao: 'Caixa com 30 comprimidos.', desconto: 60 }),
  drug('Brandovex 100 mg', 'Losartana potássica', { descricao: 'Caixa com 60 comprimidos.', desconto: 55 }),
  drug('Dulcimara 850 mg', 'Cloridrato de metformina', { descricao: 'Caixa com 30 comprimidos.', desconto: 70 }),
  drug('Febrilume 750 mg', 'Paracetamol', { desconto: 30, dental: true }),
  drug('Gastrivela 20 mg', 'Omeprazol', { descricao: 'Frasco com 28 cápsulas.', desconto: 45 }),
  drug('Marevita 5 mg', 'Ácido fólico', {}),
  drug('Ventuária 100 mcg', 'Sulfato de salbutamol', { descricao: 'Aerossol com 200 doses.', desconto: 50 }),
].map((record, at) => ({ ...record, idMedicamento: 501 + at }));

const summary = ({ idMedicamento, nomeMedicamento, principioAtivo, descricao }: (typeof drugs)[number]) => ({
  idMedicamento,
  nomeMedicamento,
  principioAtivo,
  descricao,
});

const plansOf = (operator: string, dental: boolean) =>
  plans[operator]
    .filter((plan) => Boolean(plan.dental) === dental)
    .map((plan) => ({
      idPlano: Number(plan.codigo_legado),
      titulo: plan.descricao,
      descricao: dental ? undefined : plan.classificacao_fins_comercializacao,
    }));

export const medicationRoutes = [
  hub({
    urlBase: 'kxHub',
    path: '/medicamentos/planos',
    body: {},
    handle: ({ operator }) => ({
      data: {
        vinculoPlano: [
          {
            titulo: 'Planos de saúde',
            descricao: 'Descontos nas farmácias parceiras',
            planos: plansOf(operator.key, false),
          },
          { titulo: 'Planos odontológicos', planos: plansOf(operator.key, true) },
        ],
      },
    }),
  }),
  hub({
    urlBase: 'kxHub',
    path: '/medicamentos/lista',
    body: { idPlano: 'id', principioAtivo: 'text' },
    handle: ({ operator, payload }) => {
      const plan = plans[operator.key].find(({ codigo_legado }) => codigo_legado === String(payload.idPlano));
      if (!plan) throw new Refusal(404, 'Não encontramos este plano.');
      const found = drugs.filter(
        ({ dental, principioAtivo }) => (dental || !plan.dental) && matches(principioAtivo, payload.principioAtivo),
      );
      return { data: found.length > 0 ? { medicamentos: found.map(summary) } : {} };
    },
  }),
  hub({
    urlBase: 'kxHub',
    path: '/medicamentos/detalhe',
    body: { idMedicamento: 'id' },
    handle: ({ payload }) => {
      const found = drugs.find(({ idMedicamento }) => idMedicamento === payload.idMedicamento);
      if (!found) throw new Refusal(404, 'Não encontramos este medicamento.');
      const informacoes = [
        { chave: 'Desconto', valor: `${found.desconto}% sobre o preço de tabela` },
        { chave: 'Fabricante', valor: 'Laboratório Vela Branca' },
        { chave: 'Como obter', valor: 'Mostre a carteirinha e a receita em uma farmácia parceira.' },
      ];
      return { data: { ...summary(found), informacoes: found.desconto ? informacoes : [] } };
    },
  }),
];
