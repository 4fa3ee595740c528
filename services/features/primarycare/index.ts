import type { Feature, Shared } from '../../server/feature.ts';
import { attachmentRoutes, attachmentSection } from './attachments/index.ts';
import { bookingRoutes } from './booking/index.ts';
import { configuration } from './configuration.ts';
import { programmeSection } from './control.ts';
import { courseRoutes } from './courses/index.ts';
import { detailRoutes } from './detail.ts';
import { indicatorRoutes } from './indicators/index.ts';
import { programmeMeetings } from './meetings.ts';
import { planRoutes } from './plan.ts';
import { programmeStore } from './store.ts';
import { teamRoutes } from './team.ts';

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
