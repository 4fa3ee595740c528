/*
 * Serves the professional's page, the list of meetings it offers, and the request that admits the
 * professional to a meeting's video. The list is computed on each request from the meetings of all
 * members.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { members } from '../../../data/members.ts';
import folder from '../../../folder.cjs';
import type { Shared } from '../../../server/feature.ts';
import { Reply, route } from '../../../server/route.ts';
import { statuses } from '../meetings.ts';
import type { VideoService } from '../video.ts';

/** The professional's own page, with a camera. Its buttons are those of the control page. */
export function pageRoutes({ meetings }: Shared, video: VideoService) {
  function listOpen() {
    const open = members.flatMap(meetings.of).filter(({ status }) => status !== statuses.over);
    // Several members can see the same meeting, so the map keeps one per id. The login shown is
    // the one memberOf picks, preferring the responsible person.
    return [...new Map(open.map((meeting) => [meeting.idMeeting, meeting])).values()].map(
      ({ idMeeting, paciente }) => ({
        idMeeting,
        patient: paciente?.nome,
        member: meetings.memberOf(idMeeting).payload.usuarioLogado.login,
      }),
    );
  }

  return [
    route({
      name: 'profissional',
      path: '/profissional',
      // The file is read on every request, so a changed page shows without a restart.
      handle: async () =>
        new Reply(await readFile(join(folder, 'features', 'telecare', 'professional', 'page.html')), {
          headers: { 'Content-Type': 'text/html; charset=utf-8' },
        }),
    }),
    route({ name: 'profissional/meetings', path: '/profissional/meetings', handle: listOpen }),
    route({
      name: 'profissional/entrar',
      method: 'POST',
      path: '/profissional/entrar',
      body: { idMeeting: 'text' },
      handle: ({ payload }) => video.admit(payload.idMeeting, 'operadora'),
    }),
  ];
}
