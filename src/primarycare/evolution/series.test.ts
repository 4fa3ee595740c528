import { plot } from './plot';
import { getBounds, type Resposta, toSerie } from './series';

const serieOf = (valores: Resposta['valor'][], valorUltimaAtualizacao = valores.at(-1)) =>
  toSerie({
    codigo: 1,
    valorUltimaAtualizacao,
    historicoRespostas: valores.map((valor, day) => ({ data: `2026-03-1${day} 23:30:00`, valor })),
  });

test('answers are charted oldest first and listed newest first, without those that have no date', () => {
  const historicoRespostas = [
    { data: '2026-03-02 23:30:00', valor: '6,25' },
    { data: null, valor: 'sem data' },
    { data: '2026-02-28 08:00:00', valor: '7,5' },
    { data: '2026-03-02 07:00:00', valor: 8 },
  ];
  const { dataGrafico, indicadores, exibeGrafico } = toSerie({ codigo: 1, historicoRespostas });
  expect(exibeGrafico).toBe(true);
  expect(dataGrafico.map(({ x, y }) => `${x} ${y}`)).toEqual(['28/02 7.5', '02/03 8', '02/03 6.25']);
  expect(indicadores.data.map(({ valor }) => valor)).toEqual(['6,25', 8, '7,5']);
});

test.each(['', {}])('an indicator whose history is %j has no answers', (historicoRespostas) => {
  expect(toSerie({ codigo: 1, historicoRespostas: historicoRespostas as never }).exibeVazio).toBe(true);
});

test('an answer without a value is in the list but not in the chart; an answer of 0 is in both', () => {
  const { dataGrafico, indicadores, exibeGrafico } = serieOf([3, null, '', undefined, 0]);
  expect([dataGrafico.map(({ y }) => y), indicadores.data.length, exibeGrafico]).toEqual([[3, 0], 5, true]);
});

test.each([
  ['one below and above the answers', serieOf([3, '9', 5]), { min: 2, max: 10 }],
  ['free when a bound is 0', serieOf([1, 5]), undefined],
  ['free when the latest value is a word', serieOf([3, 9], 'alto'), undefined],
  ['free without points', serieOf([null]), undefined],
])('the axis is %s', (_, serie, bounds) => expect(getBounds(serie)).toEqual(bounds));

test.each([[[0]], [[1, 1]], [[0.1, 0.3]], [[-40, 12000]], [Array.from({ length: 40 }, (_, y) => y)]])(
  'the points of one day stand apart and inside the chart, and their labels do not overlap: %j',
  (values) => {
    const pontos = values.map((y) => ({ x: '02/03', y }));
    const { points, ticks, left, right, top, bottom } = plot(pontos, 330);
    const labelled = points.filter(({ label }) => label);
    expect(points.every(({ x, y }) => x > left && x < right && y >= top && y <= bottom)).toBe(true);
    expect(new Set(points.map(({ x }) => x)).size).toBe(values.length);
    expect(labelled.slice(1).every(({ x }, index) => x - labelled[index].x >= 40)).toBe(true);
    expect(ticks.map(({ label }) => label).join(' ')).toMatch(/^(-?\d+(,\d\d?)? )+\d+(,\d\d?)?$/);
  },
);
