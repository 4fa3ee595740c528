import { minhasConsultasSaga } from '../appointments/booking/worker';
import { cartaoVirtualSaga } from '../card/worker';
import { letAlertsWait } from '../core/alert/waiting';
import { bundleConfiguracaoSaga } from '../core/bundle/worker';
import { esquemaCorSaga } from '../core/colourScheme/worker';
import { configSaga } from '../core/config/worker';
import { configFuncionalidadeSaga } from '../core/functionalityConfig/worker';
import { setLogout } from '../core/member/slice';
import { whenNoCallIsOpen } from '../core/navigation/roots';
import { store } from '../core/store';
import { cacheAcreditacaoSaga } from '../network/state/worker';
import { cacheNotificacaoSaga } from '../notifications/inbox/worker';
import { letSystemAlertsWait } from '../platform/systemAlert/whenFree';
import { uploadsSaga } from '../requests/hosted/worker';
import { configTemplateSolicitacaoSaga } from '../requests/wizard/worker';
import { lockedStorage } from '../session/encryption/lock';
import {
  confirmarIdentidadeSaga,
  questionarioRecuperarSenhaSaga,
  recuperarSenhaSaga,
} from '../session/recovery/worker';
import { termosUsoSaga } from '../session/terms/worker';
import { usuarioSaga } from '../session/workflows/worker';
import { cabineAtendimentoSaga } from '../telecare/booth/worker';
import { meetingSaga, telecareSaga } from '../telecare/worker';
import { registerFeatureScreens } from './screens';
import { getSlices } from './state';

/** Gives the core what the features bring: screens, slices and workers. Runs once, before any screen exists. */
export function composeApplication() {
  registerFeatureScreens();
  letAlertsWait();
  letSystemAlertsWait(whenNoCallIsOpen);
  return store.compose({
    slices: getSlices(),
    workers: [
      configSaga,
      usuarioSaga,
      recuperarSenhaSaga,
      questionarioRecuperarSenhaSaga,
      confirmarIdentidadeSaga,
      configFuncionalidadeSaga,
      cacheNotificacaoSaga,
      esquemaCorSaga,
      cacheAcreditacaoSaga,
      cartaoVirtualSaga,
      configTemplateSolicitacaoSaga,
      uploadsSaga,
      termosUsoSaga,
      minhasConsultasSaga,
      meetingSaga,
      telecareSaga,
      cabineAtendimentoSaga,
      bundleConfiguracaoSaga,
    ],
    session: {
      ...lockedStorage,
      onDamaged: () => store.dispatch(setLogout({ motivo: 'Logout - Falha na recuperação da sessão do usuário.' })),
    },
  });
}
