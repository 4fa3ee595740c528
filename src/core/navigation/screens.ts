/*
 * Keeps a table from screen names to functions that return the screens' components, so that a
 * screen can be had by its name without an import of its module here. `registerScreens` fills the
 * module's one variable and `loadScreen` reads it, so registration has to come first. The union of
 * names ties both ends together: the compiler checks the table's keys and the names asked for.
 */
import type { ComponentType } from 'react';

/** The screens and stacks that open functionalities. */
type FunctionalityScreen =
  | 'CabineAtendimentoStack'
  | 'NoticiasStack'
  | 'InboxStack'
  | 'CartaoVirtualStack'
  | 'RedeCredenciadaStack'
  | 'BuscaMedicamentoStack'
  | 'ContatosStack'
  | 'ReembolsoStack'
  | 'CoparticipacaoStack'
  | 'BoletoStack'
  | 'AtualizacaoCadastralStack'
  | 'ManuaisRevistasStack'
  | 'DeclaracaoStack'
  | 'ExtratoAutorizacaoStack'
  | 'MeusProtocolos'
  | 'SolicitacaoCartaoStack'
  | 'CancelamentoPlano'
  | 'PINSSStack'
  | 'MinhasConsultas'
  | 'ExtratoUtilizacaoStack'
  | 'TrocarSenha'
  | 'ChatZornaStack'
  | 'ProntoAtendimentoConexaStack'
  | 'APSStack'
  | 'RiruVivStack'
  | 'PerfilStackScreen'
  | 'ExtratoCotaCapitalStack'
  | 'InformeRendimentosStack'
  | 'DemonstrativoPagamentoStack'
  | 'EventosStack'
  | 'BeneficiosStack'
  | 'InformacoesStack'
  | 'FuncionalidadeEspecificaStack'
  | 'SolicitacoesStack';

/** Every screen or stack whose code loads when it first opens. `src/app/screens.ts` says where each one is. */
export type ScreenName =
  | FunctionalityScreen
  | 'Sandbox'
  | 'BoasVindas'
  | 'Login'
  | 'Logout'
  | 'PrimeiroAcesso'
  | 'RecuperarSenhaStack'
  | 'CentralDeAjuda'
  | 'SucessoPage'
  | 'SucessoCancelarSolicitacao'
  | 'BiometricValidation'
  | 'ConviteAtiverBiometria'
  | 'SucessoAtivarBiometria'
  | 'AtivarBiometria'
  | 'AtivarNotificacao'
  | 'DashboardScreen'
  | 'GrupoDeFuncionalidadePage'
  | 'TermosUso'
  | 'TemplateSolicitacaoStack'
  | 'TemplatePesquisaStack'
  | 'VideoFullscreen'
  | 'BarCode'
  | 'CarteirinhaVirtual'
  | 'TokenCartaoVirtual'
  | 'CalendarListScreen'
  | 'ConsultaPresencial'
  | 'ConsultaVideo'
  | 'ProntoAtendimentoNavigation'
  | 'FinalizaAgendamentoPresencial'
  | 'FinalizaAgendamentoTeleconsulta'
  | 'ListaPendencias'
  | 'DetalhePendencia'
  | 'CalendarDay'
  | 'CameraScreen'
  | 'TelecareStack'
  | 'FilaEspera'
  | 'FinalizaAgendamentoProntoAtendimento'
  | 'Routes'
  | 'ServicoStackScreen'
  | 'GrupoStackScreen'
  | 'LoginStackScreen'
  | 'WhitePage'
  | 'SobreApp'
  | 'Seguranca';

/**
 * A name added to `ScreenName` without a loader fails to compile. `never` as the props type lets
 * components with differing props share the table.
 */
export type ScreenLoaders = Record<ScreenName, () => ComponentType<never>>;

/**
 * Undefined until `registerScreens` has run; `loadScreen` throws before that.
 */
let loaders: ScreenLoaders;

/** Sets the functions that load the screens' code. Each runs when its screen first opens. */
export function registerScreens(screens: ScreenLoaders): void {
  // A second call replaces the whole table; nothing is merged.
  loaders = screens;
}

/**
 * Nothing is cached here: every call runs the loader again. The cast gives up the check of the
 * component's props.
 */
export const loadScreen = (name: ScreenName) => loaders[name]() as ComponentType<object>;
