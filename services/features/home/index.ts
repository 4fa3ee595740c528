import type { Feature, Shared } from '../../server/feature.ts';
import { hub } from '../../server/route.ts';
import { copaymentStatement } from '../billing/copayment/statement.ts';
import { configuration } from './configuration.ts';
import { tasksOf } from './tasks.ts';

/** The slots of bills and appointments call their features' own routes. */
export const homeFeature = ({ requests }: Shared): Feature => ({
  configuration,
  routes: [
    hub({
      urlBase: 'kxHub',
      path: '/solicitacoes/lista',
      member: true,
      body: {},
      handle: ({ member }) => ({ data: requests.list(member) }),
    }),
    hub({
      urlBase: 'kxHub',
      path: '/coparticipacao/resumo',
      member: true,
      body: { dataInicial: 'text', dataFinal: 'text' },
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
