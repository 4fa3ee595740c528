import { registerScreens } from '../core/navigation/screens';

/** Where each screen's code is. It loads when the screen first opens; a feature adds its own here. */
export const registerFeatureScreens = () =>
  registerScreens({
    BoasVindas: () => require('../session/welcome').BoasVindas,
    DashboardScreen: () => require('../dashboard').DashboardScreen,
    GrupoDeFuncionalidadePage: () => require('../dashboard').GrupoDeFuncionalidadePage,
    TermosUso: () => require('../session/terms').TermoUso,
    CalendarListComponent: () => require('../ui/calendar/CalendarListScreen').CalendarListComponent,
    Routes: () => require('./tabs').Routes,
    ServicoStackScreen: () => require('./tabs').ServicoStackScreen,
    LoginStackScreen: () => require('./tabs').LoginStackScreen,
  });
