import type { Agenda } from '../../../src/appointments/types.ts';
import { beneficiariosOf, findMember, type Member } from '../../data/members.ts';
import { inMinutes } from '../../helpers/dates.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { section } from '../../server/sections.ts';
import { statuses } from '../appointments/catalogue.ts';
import { meetingsOfAgenda } from '../telecare/meetings.ts';
import { type Activity, manyActivities, situation } from './activities.ts';
import { attachmentRoutes, attachmentSection } from './attachments/index.ts';
import { bookingRoutes } from './booking/index.ts';
import { configuration } from './configuration.ts';
import { courseRoutes } from './courses/index.ts';
import { detailRoutes } from './detail.ts';
import { indicatorRoutes } from './indicators/index.ts';
import { planRoutes } from './plan.ts';
import { type ProgrammeStore, programmeStore } from './store.ts';
import { teamRoutes } from './team.ts';

const DONE = 4;

/** An activity has a meeting when its appointment has one. */
const programmeMeetings = (store: ProgrammeStore) => (member: Member) =>
  [...new Set(beneficiariosOf(member.payload).map(({ chaveUnica }) => chaveUnica))]
    .flatMap((chaveUnica) => store.personOf(member, chaveUnica).activities)
    .flatMap((activity) =>
      activity.agenda
        ? meetingsOfAgenda(activity.agenda as Agenda, () => conclude(activity), activity.codigoAtividade)
        : [],
    );

function conclude(activity: Activity) {
  activity.agenda = activity.agenda && { ...activity.agenda, status: statuses.done };
  activity.situacao = situation(DONE);
  activity.dataRealizado = inMinutes(0);
}

function programmeSection(store: ProgrammeStore) {
  const crowd = (login: string) => {
    const member = findMember(login);
    store.personOf(member, member.payload.usuarioLogado.chaveUnica).activities = manyActivities(member.operator, 500);
  };
  return section({
    name: 'programme',
    title: 'Programa de cuidado',
    fields: { login: { label: 'Pessoa', initial: 'marina', choices: { marina: 'Marina', selma: 'Selma' } } },
    buttons: {
      crowd: { label: 'Dar 500 atividades', press: ({ login }) => crowd(login) },
      restart: { label: 'Recomeçar para todos', press: store.reset },
    },
    show: () =>
      store.people().map(({ nome, programmes, activities }) => ({
        text: `${nome}: ${programmes.length} programa(s), ${activities.length} atividade(s)`,
      })),
    reset: store.reset,
  });
}

export function primarycareFeature({ meetings }: Shared): Feature {
  const store = programmeStore();
  meetings.sources.push(programmeMeetings(store));
  const routes = [
    // Each part of the programme brings its own.
    planRoutes(store),
    detailRoutes(store),
    courseRoutes(store),
    indicatorRoutes(store),
    attachmentRoutes(store),
    teamRoutes(store),
    bookingRoutes(store),
  ];
  return { configuration, routes: routes.flat(), control: [programmeSection(store), attachmentSection(store)] };
}
