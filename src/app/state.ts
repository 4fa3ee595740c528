import { cartaoVirtualReducer } from '../card/slice';
import { alertReducer } from '../core/alert/slice';
import { bundleConfiguracaoReducer } from '../core/bundle/slice';
import { esquemaCorReducer } from '../core/colourScheme/slice';
import { configuradorReducer } from '../core/config/slice';
import { funcionalidadesNavegacao } from '../core/functionalities/table';
import { type ConfigFuncionalidadeState, configureReducerFuncionalidade } from '../core/functionalityConfig/slice';
import { simpleListActionModalReducer } from '../core/listModal/slice';
import { loadingOpacityReducer } from '../core/loading/slice';
import { loggerReducer } from '../core/logger/slice';
import { navegacaoReducer } from '../core/navigation/slice';
import { netInfoReducer } from '../core/network/slice';
import { sandboxReducer, selectStoredSandbox } from '../core/sandbox/slice';
import { cacheNotificacaoReducer, pushNotificationReducer } from '../home/slice';
import { videoReducer } from '../landscape/slice';
import { biometricSessionReducer } from '../session/biometrics/sessionSlice';
import { biometriaReducer } from '../session/biometrics/slice';
import { magicLinkReducer } from '../session/magicLink/slice';
import { recuperarSenhaReducer } from '../session/recovery/slice';
import { usuarioReducer } from '../session/slice';
import { termosUsoReducer } from '../session/terms/slice';
import { selectStoredTelecare, telecareReducer } from '../telecare/slice';
import { calendarioReducer } from '../ui/calendar/slice';

/** The fixed slices. A feature adds its own here, at its place in the order. */
export const slices = {
  sandbox: sandboxReducer,
  bundleConfiguracao: bundleConfiguracaoReducer,
  configurador: configuradorReducer,
  usuario: usuarioReducer,
  navegacao: navegacaoReducer,
  recuperarSenha: recuperarSenhaReducer,
  netInfo: netInfoReducer,
  logger: loggerReducer,
  pushNotification: pushNotificationReducer,
  cacheNotificacao: cacheNotificacaoReducer,
  esquemaCor: esquemaCorReducer,
  alert: alertReducer,
  loadingOpacity: loadingOpacityReducer,
  cartaoVirtual: cartaoVirtualReducer,
  video: videoReducer,
  termosUso: termosUsoReducer,
  simpleListActionModal: simpleListActionModalReducer,
  telecare: telecareReducer,
  calendario: calendarioReducer,
  biometria: biometriaReducer,
  biometricSession: biometricSessionReducer,
  magicLink: magicLinkReducer,
};

type FixedSlices = { [Slice in keyof typeof slices]: ReturnType<(typeof slices)[Slice]> };

/** The whole state. The configuration of a functionality stands under its id. */
export type RootState = FixedSlices & {
  [Slice in `configFuncionalidade${string}`]?: ConfigFuncionalidadeState;
};

/** What outlives the process. The session is not here: it is stored encrypted, apart. */
export const persistedSlices = [
  { slice: 'sandbox', select: selectStoredSandbox },
  'bundleConfiguracao',
  'configurador',
  'navegacao',
  'logger',
  'pushNotification',
  'cacheNotificacao',
  'esquemaCor',
  'cartaoVirtual',
  'termosUso',
  'configFuncionalidade3',
  { slice: 'telecare', select: selectStoredTelecare },
  'biometria',
] as const satisfies (keyof RootState | { slice: keyof RootState; select: unknown })[];

/** One slice for each functionality whose configuration the state keeps. */
export const setConfigFuncionalidadeReducers = () =>
  Object.fromEntries(
    funcionalidadesNavegacao
      .filter(({ gerarReduceConfiguracao }) => gerarReduceConfiguracao)
      .map(({ id }) => [`configFuncionalidade${id}`, configureReducerFuncionalidade(id)]),
  );
