import type { Feature } from '../../server/feature.ts';
import { hub } from '../../server/route.ts';
import { configuration } from './configuration.ts';
import { cards } from './models.ts';

/** How the members' cards look. The answer is the bare list. */
export const cardFeature = (): Feature => ({
  configuration,
  routes: [
    hub({
      urlBase: 'obterModelosCartaoVirtual',
      body: { modelos: 'list' },
      handle: ({ operator, payload }) => cards[operator.key].filter(({ modelo }) => payload.modelos.includes(modelo)),
    }),
  ],
});
