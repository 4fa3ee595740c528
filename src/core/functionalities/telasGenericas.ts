import { lazyScreen } from '../navigation/lazyScreen';
import { EnumTelasGenericas } from './ids';
import type { TelaNavegacao } from './types';

/** The route of a group that is a tab, and of the page in it. There may be several. */
export const nameOfGroupTab = (id: string) => `GrupoDeFuncionalidade-${id}`;

/** Screens that belong to no functionality; the services stack registers them beside the functionalities. */
export const telasGenericas: readonly (TelaNavegacao & { key: string })[] = [
  {
    id: EnumTelasGenericas.whiteLabel,
    key: 'whitePage',
    name: 'WhitePage',
    component: lazyScreen('WhitePage'),
    headerShow: true,
  },
  {
    id: EnumTelasGenericas.grupoDeFuncionalidades,
    key: 'grupoDeFuncionalidade',
    name: 'GrupoDeFuncionalidade',
    component: lazyScreen('GrupoDeFuncionalidadePage'),
    headerShow: false,
  },
  { key: 'CalendarList', name: 'CalendarList', component: lazyScreen('CalendarListScreen'), headerShow: false },
];
