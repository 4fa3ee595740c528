import type { Feature, Shared } from '../../server/feature.ts';
import { configuration } from './configuration.ts';
import { followingRoutes } from './following.ts';
import { addSamples } from './samples.ts';

export function requestsFeature({ requests }: Shared): Feature {
  addSamples(requests);
  return { configuration, routes: followingRoutes(requests) };
}
