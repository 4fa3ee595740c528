import { introReducer } from '../appointments/booking/intro';
import { minhasConsultasReducer } from '../appointments/booking/slice';
import { breadcrumbsReducer } from '../appointments/trail/slice';
import { calendarioDiaSlice } from '../booking/times/slice';
import { selectStoredTelecare, telecareReducer } from '../calls/slice';
import { cartaoVirtualReducer } from '../card/slice';
import { alertReducer } from '../core/alert/slice';
import { bundleConfiguracaoReducer } from '../core/bundle/slice';
import { completeScheme } from '../core/colourScheme/colours';
import { type EsquemaCor, esquemaCorReducer } from '../core/colourScheme/slice';
import { cleanSettings } from '../core/config/settings';
import { configuradorReducer, tabBarOnScreenReducer } from '../core/config/slice';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { funcionalidadesNavegacao } from '../core/functionalities/table';
import { type ConfigFuncionalidadeState, configureReducerFuncionalidade } from '../core/functionalityConfig/slice';
import { keepEqual } from '../core/helpers/keepEqual';
import { simpleListActionModalReducer } from '../core/listModal/slice';
import { loadingOpacityReducer } from '../core/loading/slice';
import { loggerReducer } from '../core/logger/slice';
import { usuarioReducer } from '../core/member/slice';
import { navegacaoReducer } from '../core/navigation/slice';
import { netInfoReducer } from '../core/network/slice';
import { pushNotificationReducer } from '../core/push/slice';
import { sandboxReducer, selectStoredSandbox } from '../core/sandbox/slice';
import type { SliceEntry } from '../core/store/container';
import { videoReducer } from '../landscape/slice';
import { buscaMedicamentosReducer, historicoBuscaMedicamentosReducer } from '../network/medications/slice';
import {
  acreditacoesRedeCredenciadaReducer,
  buscaRedeReducer,
  favoritosRedeCredenciadaReducer,
  historicoBuscaRedeCredenciadaReducer,
} from '../network/state';
import { cacheNotificacaoReducer } from '../notifications/slice';
import { apsReducer } from '../primarycare/slice';
import { templatePesquisaReducer } from '../requests/survey/slice';
import { configTemplateSolicitacaoReducer } from '../requests/wizard/slice';
import { biometricSessionReducer } from '../session/biometrics/sessionSlice';
import { biometriaReducer } from '../session/biometrics/slice';
import { magicLinkReducer } from '../session/magicLink/slice';
import { recuperarSenhaReducer } from '../session/recovery/slice';
import { termosUsoReducer } from '../session/terms/slice';
import { selecaoContrato } from '../statements/contractSelection/slice';
import { cabineAtendimentoReducer } from '../telecare/booth/slice';
import { calendarioReducer } from '../ui/calendar/slice';

type Stored = Record<string, unknown>;

/** Older versions stored settings as the operator had written them, and without a connection nothing renews them. */
const restoreSettings = (stored: Stored) => keepEqual(stored, { ...stored, data: cleanSettings(stored.data) });

/** With a wrong colour the tabs can't be drawn, not even for the membership card. */
const restoreColours = (stored: Stored) =>
  keepEqual(stored, { ...stored, data: completeScheme(cleanSettings(stored.data as EsquemaCor)) });

/** All slices except the functionalities' configurations. A new feature adds its own here. */
const fixedSlices = {
  sandbox: { reducer: sandboxReducer, owner: 'device', stored: selectStoredSandbox },
  bundleConfiguracao: { reducer: bundleConfiguracaoReducer, owner: 'device', stored: true },
  configurador: { reducer: configuradorReducer, owner: 'device', stored: true, restore: restoreSettings },
  tabBarOnScreen: { reducer: tabBarOnScreenReducer, owner: 'device', stored: false },
  // Not stored with the others: the session is encrypted.
  usuario: { reducer: usuarioReducer, owner: 'member', stored: false },
  navegacao: { reducer: navegacaoReducer, owner: 'member', stored: true },
  recuperarSenha: { reducer: recuperarSenhaReducer, owner: 'device', stored: false },
  netInfo: { reducer: netInfoReducer, owner: 'device', stored: false },
  logger: { reducer: loggerReducer, owner: 'member', stored: true },
  pushNotification: { reducer: pushNotificationReducer, owner: 'member', stored: true },
  cacheNotificacao: { reducer: cacheNotificacaoReducer, owner: 'member', stored: true },
  esquemaCor: { reducer: esquemaCorReducer, owner: 'device', stored: true, restore: restoreColours },
  buscaRede: { reducer: buscaRedeReducer, owner: 'member', stored: false },
  favoritosRedeCredenciada: { reducer: favoritosRedeCredenciadaReducer, owner: 'device', stored: true },
  historicoBuscaRedeCredenciada: { reducer: historicoBuscaRedeCredenciadaReducer, owner: 'device', stored: true },
  alert: { reducer: alertReducer, owner: 'device', stored: false },
  loadingOpacity: { reducer: loadingOpacityReducer, owner: 'member', stored: false },
  acreditacoesRedeCredenciada: { reducer: acreditacoesRedeCredenciadaReducer, owner: 'device', stored: true },
  cartaoVirtual: { reducer: cartaoVirtualReducer, owner: 'device', stored: true },
  video: { reducer: videoReducer, owner: 'member', stored: false },
  configTemplateSolicitacao: { reducer: configTemplateSolicitacaoReducer, owner: 'member', stored: false },
  termosUso: { reducer: termosUsoReducer, owner: 'member', stored: true },
  simpleListActionModal: { reducer: simpleListActionModalReducer, owner: 'member', stored: false },
  minhasConsultas: { reducer: minhasConsultasReducer, owner: 'member', stored: false },
  breadcrumbs: { reducer: breadcrumbsReducer, owner: 'member', stored: false },
  intro: { reducer: introReducer, owner: 'device', stored: true },
  telecare: { reducer: telecareReducer, owner: 'member', stored: selectStoredTelecare },
  templatePesquisa: { reducer: templatePesquisaReducer, owner: 'member', stored: false },
  cabineAtendimento: { reducer: cabineAtendimentoReducer, owner: 'member', stored: false },
  APS: { reducer: apsReducer, owner: 'member', stored: false },
  selecaoContrato: { reducer: selecaoContrato, owner: 'member', stored: false },
  buscaMedicamentos: { reducer: buscaMedicamentosReducer, owner: 'member', stored: false },
  historicoBuscaMedicamentos: { reducer: historicoBuscaMedicamentosReducer, owner: 'device', stored: true },
  calendario: { reducer: calendarioReducer, owner: 'member', stored: false },
  calendarioDia: { reducer: calendarioDiaSlice.reducer, owner: 'member', stored: false },
  biometria: { reducer: biometriaReducer, owner: 'device', stored: true },
  biometricSession: { reducer: biometricSessionReducer, owner: 'device', stored: false },
  magicLink: { reducer: magicLinkReducer, owner: 'device', stored: false },
} satisfies Record<string, SliceEntry>;

type FixedSlices = { [Slice in keyof typeof fixedSlices]: ReturnType<(typeof fixedSlices)[Slice]['reducer']> };

/** The whole state. Each functionality's configuration has a slice, named by the functionality's id. */
export type RootState = FixedSlices & {
  [Slice in `configFuncionalidade${string}`]?: ConfigFuncionalidadeState;
};

/**
 * A slice for the configuration of each functionality that has one. Only the membership card's is stored, because the
 * card opens offline.
 */
const setConfigFuncionalidadeReducers = () =>
  funcionalidadesNavegacao
    .filter(({ gerarReduceConfiguracao }) => gerarReduceConfiguracao)
    .map(({ id }): [string, SliceEntry] => [
      `configFuncionalidade${id}`,
      {
        reducer: configureReducerFuncionalidade(id),
        owner: 'device',
        stored: id === EnumFuncionalidade.CartaoVirtual,
        restore: restoreSettings,
      },
    ]);

export const getSlices = (): Record<string, SliceEntry> => ({
  ...fixedSlices,
  ...Object.fromEntries(setConfigFuncionalidadeReducers()),
});
