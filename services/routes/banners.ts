/*
 * Lists the banners of the calling operator, with each image name turned into a path under
 * `files/`, where the files route serves it.
 */
import { banners } from '../data/banners.ts';
import { type Feature, hub } from '../route.ts';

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
