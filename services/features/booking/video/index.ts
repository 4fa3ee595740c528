import type { Feature, Shared } from '../../../server/feature.ts';
import { configuration } from './configuration.ts';
import { pendingSection, responsibleRoutes } from './responsible.ts';
import { urgentRoutes, urgentSection } from './urgent.ts';

/** What only a booking by video has: the responsible person with their pending items, and urgent care. */
export const videoBookingFeature = ({ appointments, urgentCare }: Shared): Feature => ({
  configuration,
  routes: [...responsibleRoutes(appointments), ...urgentRoutes(urgentCare)],
  control: [pendingSection(appointments), urgentSection(urgentCare)],
});
