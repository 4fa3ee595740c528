import { getPathFromState, type LinkingOptions, type PathConfigMap } from '@react-navigation/native';
import { ENVIROMENT, enviromentConfig } from '../core/config';
import { EnumFuncionalidade } from '../core/functionalities/ids';

// Route names are open, so the library can't know which of them hold screens of their own.
const screens = {
  TelecareStack: {
    screens: {
      SalaEsperaTelecare: 'teleconsulta/:idAgenda/:idMeeting',
      CallScreen: 'callscreen/:idAgenda',
    },
  },
  MinhasConsultas: {
    screens: {
      ListaConsultas: 'minhas-consultas',
      [`Detalhe_${EnumFuncionalidade.MinhasConsultas}`]: 'minhas-consultas/:idAgenda',
    },
  },
} as PathConfigMap<ReactNavigation.RootParamList>;

/** Which screens a link opens. */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [`https://*.${enviromentConfig[ENVIROMENT].hostNameDeepLink}/app/`],
  config: { screens },
  /** A browser shows the screen's path alone: parameters carry tokens and people's data. */
  getPathFromState: (state, options) => getPathFromState(state, options).split('?')[0] ?? '/',
};
