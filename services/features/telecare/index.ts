/*
 * Puts the telecare feature together: its meetings, the professional who answers them, video,
 * realtime messages, reports and evaluations. Parts are created in the order of their needs, and
 * the same instances go to routes, control sections and server, so that all of them see the same
 * state. Building it also adds to the shared stores, so doing it twice with one shared object
 * would list each meeting twice.
 */
import type { Agenda } from '../../../src/appointments/types.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { statuses } from '../appointments/catalogue.ts';
import { configuration } from './configuration.ts';
import { evaluations } from './evaluations.ts';
import { meetingOfEntry, meetingsOfAgenda } from './meetings.ts';
import { pageRoutes } from './professional/page.ts';
import { makeProfessional } from './professional/professional.ts';
import {
  automaticSection,
  callSection,
  professionalSection,
  queueSection,
  realtimeSection,
} from './professional/sections.ts';
import { RealtimeService } from './realtime.ts';
import { meetingReports } from './reports.ts';
import { meetingRoutes } from './routes.ts';
import { sampleAgendas } from './samples.ts';
import { cancellationRoute } from './urgentCare.ts';
import { VideoService } from './video.ts';

export function telecareFeature(shared: Shared): Feature {
  const { appointments, meetings, urgentCare } = shared;
  appointments.unlisted.push(sampleAgendas);
  // The whole record is stored, because the dates of the samples move on.
  const conclude = (agenda: Agenda) => appointments.change(agenda.idAgenda, { ...agenda, status: statuses.done });
  // Sources are functions because meetings are computed anew at each reading. The second one
  // compares entries by identity: the entry that urgentCare.of returns is still waiting and
  // becomes an active meeting, while the others in the history are over.
  meetings.sources.push(
    (member) =>
      [...appointments.of(member), ...sampleAgendas(member)].flatMap((agenda) =>
        meetingsOfAgenda(agenda, () => conclude(agenda)),
      ),
    (member) =>
      urgentCare.historyOf(member).map((entry) => meetingOfEntry(member, entry, entry === urgentCare.of(member))),
  );
  const realtime = new RealtimeService(shared);
  const video = new VideoService();
  // Needs both services, and is itself needed by the reports, the cancellation route and most
  // control sections.
  const professional = makeProfessional(shared, realtime, video);
  const reports = meetingReports(shared, professional);
  const evaluation = evaluations(shared);
  return {
    configuration,
    routes: [
      ...meetingRoutes(shared, video),
      ...reports.routes,
      evaluation.route,
      cancellationRoute(shared, professional),
      ...pageRoutes(shared, video),
    ],
    control: [
      callSection(shared, professional),
      professionalSection(shared, professional, video),
      automaticSection(professional),
      queueSection(shared, professional),
      realtimeSection(realtime),
      reports.section,
      evaluation.section,
    ],
    // The returned function first sets the professional to absent, then stops both services and
    // waits until each has finished.
    attach: (server) => {
      const stops = [realtime.attach(server), video.attach(server)];
      return () => {
        professional.setMode('absent');
        return Promise.all(stops.map((stop) => stop()));
      };
    },
  };
}
