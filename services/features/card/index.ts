import type { Feature } from '../../server/feature.ts';
import { hub } from '../../server/route.ts';
import { section } from '../../server/sections.ts';
import { newId } from '../../server/tokens.ts';
import { configuration } from './configuration.ts';
import { type CardModel, cards } from './models.ts';
import { timeServer } from './time.ts';

/** The card models, as a bare list, and the time for the cards' tokens. */
export function cardFeature(): Feature {
  const time = timeServer();
  /** A mark in the page. The browser's web view fails once to load a page that has it. */
  let failure = '';

  function withFailure(model: CardModel): CardModel {
    const { frente, verso } = model.cartaoVirtual;
    return { ...model, cartaoVirtual: { frente: { ...frente, html: frente.html + failure }, verso } };
  }

  const reset = () => {
    failure = '';
  };

  return {
    configuration,
    routes: [
      hub({
        urlBase: 'obterModelosCartaoVirtual',
        body: { modelos: 'list' },
        handle: ({ operator, payload }) =>
          cards[operator.key].filter(({ modelo }) => payload.modelos.includes(modelo)).map(withFailure),
      }),
      time.route,
    ],
    control: [
      time.section,
      section({
        name: 'cartao',
        title: 'Páginas do cartão',
        buttons: {
          fail: {
            label: 'Falhar uma vez',
            press: () => {
              failure = `<!-- played failure ${newId()} -->`;
              return 'Abra de novo a lista de beneficiários: a frente de cada cartão falha na primeira vez.';
            },
          },
          reset: { label: 'Voltar ao normal', press: reset },
        },
        reset,
      }),
    ],
  };
}
