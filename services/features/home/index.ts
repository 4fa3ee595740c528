import type { Feature, Shared } from '../../server/feature.ts';
import { forMembers, hub } from '../../server/route.ts';
import { copaymentStatement, forPeriod } from '../billing/copayment/statement.ts';
import { configuration } from './configuration.ts';

/** The feed's own routes. The slots of bills, appointments and tasks use the routes of those features. */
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
  ],
});
