import type { Route } from '../route.ts';
import { fileRoutes } from './files.ts';
import { setupRoutes } from './setup.ts';

/** All routes of one server, made afresh so that each keeps what it remembers to itself. */
export function featureRoutes(): Route[] {
  const business: Route[] = [];
  return [...setupRoutes(business), ...business, ...fileRoutes()];
}
