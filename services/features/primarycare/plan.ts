import { inMinutes } from '../../helpers/dates.ts';
import { Refusal } from '../../server/route.ts';
import { type Activity, firstActivities, situation } from './activities.ts';
import { enrolmentIds } from './ids.ts';
import { heart } from './programmes.ts';
import { check, programmeRoute, readFormData } from './route.ts';
import { findActivity, type ProgrammeStore } from './store.ts';

const questionario = { idTipoAtendimento: 'number', idQuestionario: 'number', formData: 'list' } as const;

/** Null leaves that end of the period open. */
function readMoment(value: unknown, open: number) {
  if (value === null) return open;
  if (typeof value === 'string' && /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/.test(value)) return Date.parse(value);
  throw new Refusal(400, 'As datas do período devem vir em UTC, com milissegundos.');
}

const toRow = ({
  codigoAtividade,
  titulo,
  situacao,
  dataSugerida,
  dataRealizado,
  programa,
  tipoAtividade,
}: Activity) => ({
  codigoAtividade,
  titulo,
  situacao,
  dataSugerida,
  dataRealizado,
  programa,
  tipoAtividade: { classificacaoTipoAtividade: tipoAtividade.classificacaoTipoAtividade },
});

const enrolment = (store: ProgrammeStore) =>
  programmeRoute(store, 'inscricao', { questionarios: 'list' }, ({ person, payload }) => {
    if (payload.questionarios.length !== 1) throw new Refusal(400, 'A adesão leva exatamente um questionário.');
    const { idTipoAtendimento, idQuestionario, formData } = check(
      payload.questionarios[0],
      questionario,
      'O questionário',
    );
    if (idTipoAtendimento !== enrolmentIds.idTipoAtendimento || idQuestionario !== enrolmentIds.idQuestionario) {
      throw new Refusal(400, 'Este não é o questionário de adesão.');
    }
    readFormData(formData);
    if (person.programmes.length > 0) throw new Refusal(409, 'Esta pessoa já participa do programa.');
    person.programmes = [{ ...heart, grupos: heart.grupos.slice(0, 1) }];
    person.activities = firstActivities(person.operator);
    return person.operator === 'zelumar' ? { protocolo: `61${person.chaveUnica.replace('-', '')}` } : {};
  });

const list = (store: ProgrammeStore) =>
  programmeRoute(
    store,
    'listaAtividades',
    { 'idPrograma?': 'number', 'idGrupo?': 'number', dataInicial: 'any', dataFinal: 'any' },
    ({ person, payload }) => {
      const from = readMoment(payload.dataInicial, -Infinity);
      const until = readMoment(payload.dataFinal, Infinity);
      const isAsked = ({ programa, dataSugerida }: Activity) =>
        programa.codigo === (payload.idPrograma ?? programa.codigo) &&
        programa.grupo.codigo === (payload.idGrupo ?? programa.grupo.codigo) &&
        Date.parse(dataSugerida) >= from &&
        Date.parse(dataSugerida) <= until;
      return { atividades: person.activities.filter(isAsked).map(toRow) };
    },
  );

const completed = {
  idAtividade: 'number',
  idAtendimento: 'number',
  idTipoAtendimento: 'number',
  idQuestionario: 'number',
  formData: 'list',
} as const;

const completion = (store: ProgrammeStore) =>
  programmeRoute(store, 'realizarAtividade', completed, ({ person, payload }) => {
    const activity = findActivity(person, payload.idAtividade);
    if (
      payload.idAtendimento !== activity.codigoAtendimento ||
      payload.idTipoAtendimento !== activity.tipoAtendimento.codigo ||
      payload.idQuestionario !== activity.tipoAtividade.modeloDocumento?.codigo
    ) {
      throw new Refusal(400, 'O atendimento e o questionário não são desta atividade.');
    }
    readFormData(payload.formData);
    if (activity.situacao.codigo >= 4) throw new Refusal(409, 'Esta atividade já foi encerrada.');
    activity.situacao = situation(5);
    activity.dataRealizado = inMinutes(0);
    return { mensagem: 'Suas respostas já estão com a sua equipe de saúde.' };
  });

/** Who is enrolled, and what is planned for them. */
export const planRoutes = (store: ProgrammeStore) => [
  programmeRoute(store, 'programasInscrito', {}, ({ person }) => ({ programas: person.programmes })),
  enrolment(store),
  list(store),
  completion(store),
];
