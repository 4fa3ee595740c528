/*
 * Serves the files of a folder, whole or in part. The route reads the complete file, lets `partOf`
 * cut out the requested range and falls back to the whole content when there is none to cut. The
 * headers for type, caching and access are set afterwards, so both kinds of answer carry them.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import folder from '../../folder.cjs';
import type { Feature } from '../../server/feature.ts';
import { Refusal, Reply, route } from '../../server/route.ts';

const types: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.pdf': 'application/pdf',
  '.mp4': 'video/mp4',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
  '.wav': 'audio/wav',
  '.ogg': 'audio/ogg',
};

/** Players ask for the part of a video or a recording that they are about to play. */
function partOf(content: Buffer, range: string | undefined): Reply | undefined {
  // Understands a single range with a start. Other forms, such as `bytes=-500` or several ranges,
  // count as no range and get the whole file.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (from === undefined || Number(from) >= content.length) return undefined;
  // The end in the header is included, the one of `subarray` is not, hence the 1. Without an end
  // the part runs to the end of the file.
  const part = content.subarray(Number(from), to ? Number(to) + 1 : undefined);
  // Computed from the part because the end may lie beyond the file: `bytes=4-99` of 10 bytes gives
  // `bytes 4-9/10`.
  const last = Number(from) + part.length - 1;
  return new Reply(part, { status: 206, headers: { 'Content-Range': `bytes ${from}-${last}/${content.length}` } });
}

/** Logos, banners, icons and documents. */
export const filesFeature = (): Feature => ({
  routes: [
    route({
      name: 'files',
      path: '/files/*',
      query: { 'v?': 'text' },
      handle: async ({ params, headers }) => {
        // The leading slash matters: `normalize` resolves each `..` against that root, so the path
        // can't climb out of the folder it is joined to.
        const path = normalize(`/${params.rest}`);
        // Any failure to read, a folder's name included, ends as a 404.
        const content = await readFile(join(folder, 'files', path)).catch(() => undefined);
        if (!content) throw new Refusal(404, 'Este arquivo não existe.');
        const answer = partOf(content, headers.range) ?? new Reply(content);
        answer.headers['Content-Type'] = types[extname(path)] ?? 'application/octet-stream';
        answer.headers['Cache-Control'] = 'max-age=300';
        // One cached copy then serves both a picture on the screen and its capture.
        answer.headers['Access-Control-Allow-Origin'] = '*';
        answer.headers['Accept-Ranges'] = 'bytes';
        return answer;
      },
    }),
  ],
});
