import type { Feature } from '../../server/feature.ts';
import { configuration } from './configuration.ts';
import { news } from './news.ts';
import { postRoutes, postStore } from './posts.ts';

export function contentFeature(): Feature {
  const store = postStore();
  for (const [operator, type] of Object.entries(news())) store.add(operator, type);
  return { configuration, routes: postRoutes(store) };
}
