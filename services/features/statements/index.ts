/*
 * Joins the refund and authorisation routes with their configuration into one Feature, after
 * handing the shared requests to addSampleRequests.
 */
import type { Feature, Shared } from '../../server/feature.ts';
import { authorisationRoutes } from './authorisations/index.ts';
import { configuration } from './configuration.ts';
import { refundRoutes } from './refunds/index.ts';
import { addSampleRequests } from './sampleRequests.ts';

/** Refunds and authorisations. */
export function statementsFeature({ requests }: Shared): Feature {
  addSampleRequests(requests);
  return { configuration, routes: [...refundRoutes(), ...authorisationRoutes()] };
}
