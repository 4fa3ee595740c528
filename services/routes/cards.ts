import { cards } from '../data/cards.ts';
import { type Feature, hub } from '../route.ts';

/** How the members' cards look. The answer is the bare list. */
export const cardsFeature = (): Feature => ({
  routes: [
    hub({
      urlBase: 'obterModelosCartaoVirtual',
      body: { modelos: 'list' },
      handle: ({ operator, payload }) => cards[operator.key].filter(({ modelo }) => payload.modelos.includes(modelo)),
    }),
  ],
});
