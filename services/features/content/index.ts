/*
 * Fills one post store with news, events and pages for each operator, then builds the post and
 * attendance routes on that same store, so both work with the same posts.
 */
import type { Feature } from '../../server/feature.ts';
import { orientationPages } from '../primarycare/pages.ts';
import { attendance } from './attendance.ts';
import { configuration } from './configuration.ts';
import { events } from './events.ts';
import { magazineRoutes } from './magazines.ts';
import { news } from './news.ts';
import { pages } from './pages.ts';
import { postRoutes, postStore } from './posts.ts';

export function contentFeature(): Feature {
  const store = postStore();
  for (const [operator, type] of Object.entries(news())) store.add(operator, type);
  for (const [operator, type] of Object.entries(events())) store.add(operator, type);
  for (const [operator, types] of Object.entries(pages())) store.add(operator, ...types, orientationPages());
  // Has to follow the loops, because `attendance` reads the events at once to list their codes.
  const { routes, control } = attendance(store);
  return { configuration, routes: [...postRoutes(store), ...routes, ...magazineRoutes], control: [control] };
}
