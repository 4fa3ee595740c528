import { inDays, inMinutes } from '../../../helpers/dates.ts';
import { Refusal } from '../../../server/route.ts';
import { enrolledAtFirst } from '../programmes.ts';
import { type FormEntry, programmeRoute, readFormData } from '../route.ts';
import { type Person, type ProgrammeStore, perPerson } from '../store.ts';
import { type Indicator, indicators } from './catalogue.ts';
import { formIdOf } from './forms.ts';

interface Answer {
  data: string | null;
  valor: string | number | null;
}

const toMoment = (iso: string) => iso.slice(0, 19).replace('T', ' ');

/** Only somebody with a line of care has measures to follow. */
const favouritesOf = ({ programmes }: Person) => (programmes.some(({ grupos }) => grupos.length) ? indicators : []);

const historyOf = ({ history }: Indicator) =>
  history.map(
    ([daysAgo, valor], index): Answer => ({
      data: daysAgo === null ? null : toMoment(inDays(-daysAgo, `07:${10 + index}`)),
      valor,
    }),
  );

const answersOf = perPerson(
  ({ chaveUnica }) => new Map(indicators.map((each) => [each, chaveUnica in enrolledAtFirst ? historyOf(each) : []])),
);

function toEvolution(indicator: Indicator, answers: Answer[] = [], count = answers.length) {
  const newestFirst = answers.toSorted((a, b) => (a.data ?? '').localeCompare(b.data ?? '')).reverse();
  return {
    codigo: indicator.codigo,
    nome: indicator.nome,
    valorUltimaAtualizacao: newestFirst[0]?.valor ?? null,
    unidadeMedida: { descricao: indicator.unit },
    historicoRespostas: answers.filter((answer) => newestFirst.indexOf(answer) < count),
  };
}

function readMeasure({ codigo }: Indicator, entries: FormEntry[]) {
  const valor = entries.find(({ indicador }) => indicador === codigo)?.respostas[0]?.valor;
  if (typeof valor === 'string') return valor;
  if (typeof valor === 'number') return String(valor).replace('.', ',');
  throw new Refusal(400, 'Falta o valor do indicador.');
}

export const indicatorRoutes = (store: ProgrammeStore) => [
  programmeRoute(
    store,
    'indicadoresFavoritosUltimasRespostas',
    { 'quantidadeRespostas?': 'number' },
    ({ person, payload }) => ({
      indicadores: favouritesOf(person).map((each) =>
        toEvolution(each, answersOf(person).get(each), payload.quantidadeRespostas),
      ),
    }),
  ),
  programmeRoute(store, 'listaIndicadoresFavoritos', {}, ({ person }) => ({
    indicadores: favouritesOf(person).map((each) => ({
      codigo: each.codigo,
      nome: each.nome,
      descricao: each.descricao,
      idFormulario: each.question && formIdOf(person.operator, each),
    })),
  })),
  programmeRoute(
    store,
    'indicadoresResposta',
    { codigoIndicador: 'number', formData: 'list' },
    ({ person, payload }) => {
      const indicator = favouritesOf(person).find(({ codigo }) => codigo === payload.codigoIndicador);
      if (!indicator?.question) throw new Refusal(404, 'Este indicador não recebe respostas.');
      const valor = readMeasure(indicator, readFormData(payload.formData));
      answersOf(person)
        .get(indicator)
        ?.push({ data: toMoment(inMinutes(0)), valor });
      return { mensagem: 'Sua medida já aparece na aba Evolução.' };
    },
  ),
];
