import type { Feature } from '../../server/feature.ts';
import { configuration } from './configuration.ts';
import { programmeSection } from './control.ts';
import { planRoutes } from './plan.ts';
import { programmeStore } from './store.ts';

export function primarycareFeature(): Feature {
  const store = programmeStore();
  const routes = [
    // Each part of the programme brings its own.
    planRoutes(store),
  ];
  return { configuration, routes: routes.flat(), control: [programmeSection(store)] };
}
