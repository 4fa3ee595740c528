import type { Reducer } from 'redux';
import { bundleConfiguracaoSaga } from '../core/bundle/worker';
import { esquemaCorSaga } from '../core/colourScheme/worker';
import { configSaga } from '../core/config/worker';
import { configFuncionalidadeSaga } from '../core/functionalityConfig/worker';
import { store } from '../core/store';
import {
  confirmarIdentidadeSaga,
  questionarioRecuperarSenhaSaga,
  recuperarSenhaSaga,
} from '../session/recovery/worker';
import { setLogout } from '../session/slice';
import { termosUsoSaga } from '../session/terms/worker';
import { usuarioSaga } from '../session/workflows/worker';
import { registerFeatureScreens } from './screens';
import { persistedSlices, setConfigFuncionalidadeReducers, slices } from './state';

/** Gives the core what the features bring: screens, slices and workers. Runs once, before any screen exists. */
export function composeApplication() {
  registerFeatureScreens();
  return store.compose({
    slices: { ...slices, ...setConfigFuncionalidadeReducers() } as unknown as Record<string, Reducer>,
    persisted: persistedSlices,
    workers: [
      configSaga,
      usuarioSaga,
      recuperarSenhaSaga,
      questionarioRecuperarSenhaSaga,
      confirmarIdentidadeSaga,
      configFuncionalidadeSaga,
      esquemaCorSaga,
      termosUsoSaga,
      bundleConfiguracaoSaga,
    ],
    onSessionLost: () => store.dispatch(setLogout({ motivo: 'Logout - Falha na recuperação da sessão do usuário.' })),
  });
}
