/*
 * Receives the members' reports on their calls and keeps them as lines for a section to show. One
 * route is made from each entry of `paths`, so the same event number can be valid on one path and
 * refused on another. A report is checked, noted, and then applied if its meeting is known:
 * answering and leaving change the meeting, and a missing camera is passed to the professional.
 * The other events are just noted.
 */
import type { Shared } from '../../server/feature.ts';
import { Refusal, route } from '../../server/route.ts';
import { section } from '../../server/sections.ts';
import { statuses } from './meetings.ts';
import type { Professional } from './professional/professional.ts';

/** The events that each path takes. */
const paths: Record<string, Record<number, string>> = {
  responderLigacao: { 2: 'atendeu', 3: 'recusou' },
  atualizar: {
    5: 'entrou na sala de espera',
    9: 'encerrou',
    16: 'não teve a teleconsulta autorizada',
    18: 'encerrou a videochamada',
    19: 'está sem câmera ou microfone',
  },
};

const ANSWERED = 2;
const ENDED = 9;
const WITHOUT_CAMERA = 19;

/** The meeting service: hears what members do in their calls. */
export function meetingReports({ meetings }: Shared, professional: Professional) {
  const heard: string[] = [];
  const routes = Object.entries(paths).map(([path, events]) =>
    route({
      name: `meeting/${path}`,
      method: 'POST',
      path: `/privado/vexo/meeting/v1/gbe/chamada/${path}`,
      headers: { bundle: [], instancia_aplicacao: ['1', '2'] },
      body: { evento: 'number', idMeeting: 'id' },
      handle: ({ member, payload: { evento, idMeeting } }) => {
        if (!member) throw new Refusal(401, 'Sua sessão terminou. Entre novamente.');
        // For example, event 9 belongs to "atualizar" and gets a 400 on "responderLigacao", before
        // anything is noted.
        if (!events[evento]) throw new Refusal(400, `O evento ${evento} não é de "/${path}".`);
        heard.unshift(`${idMeeting}: ${member.payload.usuarioLogado.login} ${events[evento]} (${evento})`);
        // A report about an unknown meeting is still noted and answered with success; it just
        // changes nothing.
        const known = meetings.lookUp(member, idMeeting)?.idMeeting;
        if (known && evento === ANSWERED) meetings.setStatus(known, statuses.inProgress);
        if (known && evento === WITHOUT_CAMERA) professional.awaitCamera(known);
        if (known && evento === ENDED) professional.end(member, known, statuses.endedByMember);
        return { data: {} };
      },
    }),
  );
  const shown = section({
    name: 'meetings',
    title: 'O que o serviço de meeting ouviu',
    // The ten newest. The array itself keeps growing until the reset.
    show: () => heard.slice(0, 10).map((text) => ({ text })),
    reset: () => heard.splice(0),
  });
  return { routes, section: shown };
}
