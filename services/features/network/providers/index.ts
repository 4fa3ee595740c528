import { hub } from '../../../server/route.ts';
import { checkOperator } from './checks.ts';
import { detailRoutes } from './detail.ts';
import { legendsOf, sections } from './legends.ts';
import { searchRoute } from './search.ts';

export const providerRoutes = [
  searchRoute,
  ...detailRoutes,
  hub({
    urlBase: 'kxHub',
    path: '/rede/secoes',
    body: { idOperadora: 'id' },
    handle: ({ operator, payload }) => {
      checkOperator(operator, payload.idOperadora);
      return { data: sections };
    },
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/acreditacoes',
    body: {},
    handle: ({ operator }) => ({ data: legendsOf(operator.key) }),
  }),
];
