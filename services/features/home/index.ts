import type { Feature, Shared } from '../../server/feature.ts';
import { forMembers, hub } from '../../server/route.ts';
import { copaymentStatement, forPeriod } from '../billing/copayment/statement.ts';
import { configuration } from './configuration.ts';
import { tasksOf } from './tasks.ts';

/** The feed's own routes. The slots of bills and appointments use the routes of those features. */
export const homeFeature = ({ requests }: Shared): Feature => ({
  configuration,
  routes: [
    hub({
      ...forMembers,
      path: '/solicitacoes/lista',
      body: {},
      handle: ({ member }) => ({ data: requests.list(member) }),
    }),
    hub({
      ...forPeriod,
      path: '/coparticipacao/resumo',
      handle: ({ member, payload }) => ({ data: copaymentStatement(member, payload) }),
    }),
    hub({
      urlBase: 'listaTarefasPendentesChatbot',
      method: 'GET',
      member: true,
      handle: ({ member }) => ({ data: { data: tasksOf(member) } }),
    }),
  ],
});
