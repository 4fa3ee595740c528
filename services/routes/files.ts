/*
 * Serves what lies in the `files` folder, with a content type chosen by the extension.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import folder from '../folder.cjs';
import { type Feature, Refusal, Reply, route } from '../route.ts';

const types: Record<string, string> = {
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.pdf': 'application/pdf',
};

/** Logos, banners and icons. */
export const filesFeature = (): Feature => ({
  routes: [
    route({
      name: 'files',
      path: '/files/*',
      query: { 'v?': 'text' },
      handle: async ({ params }) => {
        // The leading slash makes `normalize` drop any `..` at the top: '/../a.svg' becomes
        // '/a.svg', which stays below `files`.
        const path = normalize(`/${params.rest}`);
        // A read that fails for whatever reason, such as a path that names a folder, ends in the
        // 404.
        const content = await readFile(join(folder, 'files', path)).catch(() => undefined);
        if (!content) throw new Refusal(404, 'Este arquivo não existe.');
        const type = types[extname(path)] ?? 'application/octet-stream';
        return new Reply(content, { headers: { 'Content-Type': type, 'Cache-Control': 'max-age=300' } });
      },
    }),
  ],
});
