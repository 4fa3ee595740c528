import type { Feature } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { configuration } from './configuration.ts';

/** Devices say where their member's notifications go: the tokens travel in the envelope. */
export const notificationsFeature = (): Feature => ({
  configuration,
  routes: [
    hub({
      urlBase: 'mensageria',
      path: '/inscricao',
      member: true,
      body: {},
      handle: ({ pushTokens }) => {
        if (!pushTokens.push && !pushTokens.voip)
          throw new Refusal(400, 'O envelope não traz nenhum token de notificações.');
        return { data: {} };
      },
    }),
  ],
});
