import type { Feature } from '../../server/feature.ts';
import { hub } from '../../server/route.ts';
import { banners } from './data.ts';

export const bannersFeature = (): Feature => ({
  routes: [
    hub({
      urlBase: 'banners',
      body: {},
      handle: ({ operator }) => ({
        data: banners[operator.key].map(({ imagem, ...banner }) => ({
          ...banner,
          url_imagem: `files/${imagem}`,
        })),
      }),
    }),
  ],
});
