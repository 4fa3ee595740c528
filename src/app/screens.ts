/*
 * Connects screen names with the components that draw them, so that navigation code can ask for a
 * screen by name without importing its feature. `registerFeatureScreens` hands the table over, and
 * it has to run before a screen is loaded by name. The entries are functions so that an import is
 * read only when its loader is called. Where the bundler defers imports until they are used, a
 * screen's module then runs no earlier than that. `prepareFirstScreen` uses the same effect to
 * load two modules ahead of time.
 */
import { MinhasConsultas } from '../appointments/MinhasConsultas';
import { BoletoStack } from '../billing/bills/BoletoStack';
import { CoparticipacaoStack } from '../billing/copayment/CoparticipacaoStack';
import { DeclaracaoStack } from '../billing/declarations/DeclaracaoStack';
import { FinalizaAgendamentoPresencial, FinalizaAgendamentoTeleconsulta } from '../booking/FinishScreen';
import { ConsultaPresencial } from '../booking/inPerson/ConsultaPresencial';
import { DetalhePendencia } from '../booking/pending/DetalhePendencia';
import { ListaPendencias } from '../booking/pending/ListaPendencias';
import { CalendarDay } from '../booking/times/CalendarDay';
import { ProntoAtendimentoNavigation } from '../booking/urgent/ProntoAtendimentoNavigation';
import { ConsultaVideo } from '../booking/video/ConsultaVideo';
import { CartaoVirtualStack } from '../card/CartaoVirtualStack';
import { CarteirinhaVirtual } from '../card/standard/CarteirinhaVirtual';
import { TokenCartaoVirtual } from '../card/standard/TokenCartaoVirtual';
import { EventosStack } from '../content/events/EventosStack';
import { NoticiasStack } from '../content/news/NoticiasStack';
import { BeneficiosStack, InformacoesStack } from '../content/pages/PagesStack';
import { ManuaisRevistasStack } from '../content/publications/ManuaisRevistasStack';
import { loadScreen, registerScreens, type ScreenLoaders } from '../core/navigation/screens';
import { DashboardScreen, GrupoDeFuncionalidadePage } from '../dashboard';
import { RiruVivStack } from '../home/RiruVivStack';
import { BarCode, VideoFullscreen } from '../landscape';
import { BuscaMedicamentoStack } from '../network/medications/BuscaMedicamentoStack';
import { RedeCredenciadaStack } from '../network/RedeCredenciadaStack';
import { AtivarNotificacao } from '../notifications/AtivarNotificacao';
import { InboxStack } from '../notifications/inbox/InboxStack';
import { APSStack } from '../primarycare/APSStack';
import { SobreApp } from '../profile/about/SobreApp';
import { ChatZornaStack } from '../profile/chat/ChatZornaStack';
import { ContatosStack } from '../profile/contacts/ContatosStack';
import { PerfilStackScreen } from '../profile/PerfilStackScreen';
import { PINSSStack } from '../profile/plan/PINSSStack';
import { Seguranca } from '../profile/security/Seguranca';
import { TrocarSenha } from '../profile/security/TrocarSenha';
import { FuncionalidadeEspecificaStack } from '../requests/custom/FuncionalidadeEspecificaStack';
import { SucessoCancelarSolicitacao } from '../requests/lists/SucessoCancelarSolicitacao';
import {
  AtualizacaoCadastralStack,
  CancelamentoPlano,
  MeusProtocolos,
  SolicitacaoCartaoStack,
  SolicitacoesStack,
} from '../requests/lists/stacks';
import { TemplatePesquisaStack } from '../requests/survey/TemplatePesquisaStack';
import { TemplateSolicitacaoStack } from '../requests/wizard/TemplateSolicitacaoStack';
import { AtivarBiometriaScreen } from '../session/biometrics/AtivarBiometriaScreen';
import { BiometricValidation } from '../session/biometrics/BiometricValidation';
import { ConviteAtiverBiometria } from '../session/biometrics/ConviteAtiverBiometria';
import { SucessoAtivarBiometria } from '../session/biometrics/SucessoAtivarBiometria';
import { CentralDeAjuda } from '../session/CentralDeAjuda';
import { Login } from '../session/Login';
import { Logout } from '../session/Logout';
import { PrimeiroAcesso } from '../session/PrimeiroAcesso';
import { RecuperarSenhaStack, SucessoPage } from '../session/recovery';
import { SandboxStack } from '../session/sandbox/SandboxStack';
import { TermoUso } from '../session/terms';
import { BoasVindas } from '../session/welcome/BoasVindas';
import { ExtratoAutorizacaoStack } from '../statements/authorisations/ExtratoAutorizacaoStack';
import { DemonstrativoPagamentoStack } from '../statements/payments/DemonstrativoPagamentoStack';
import { ExtratoCotaCapitalStack, InformeRendimentosStack } from '../statements/providerDocuments/stacks';
import { ReembolsoStack } from '../statements/refunds/ReembolsoStack';
import { ExtratoUtilizacaoStack } from '../statements/usage/ExtratoUtilizacaoStack';
import { CabineAtendimentoStack } from '../telecare/booth/CabineAtendimentoStack';
import { CameraScreen } from '../telecare/booth/CameraScreen';
import { ProntoAtendimentoConexaStack } from '../telecare/partner/ProntoAtendimentoConexaStack';
import { FilaEspera } from '../telecare/queue/FilaEspera';
import { FinalizaAgendamentoProntoAtendimento } from '../telecare/queue/FinalizaAgendamentoProntoAtendimento';
import { TelecareStack } from '../telecare/TelecareStack';
import { CalendarListScreen } from '../ui/calendar/CalendarListScreen';
import { WhitePage } from '../ui/feedback/WhitePage';
import { InitialStackScreen } from './InitialStackScreen';
import { GrupoStackScreen, LoginStackScreen, Routes, ServicoStackScreen } from './tabs';

/** Loads each screen's code when the screen first opens. A new feature adds its screens here. */
const loaders: ScreenLoaders = {
  WhitePage: () => WhitePage,
  // The key is the name that routes ask for, and it can differ from the component's, as here.
  // Renaming a component is therefore harmless, but renaming a key breaks the routes that use it.
  Sandbox: () => SandboxStack,
  BoasVindas: () => BoasVindas,
  Login: () => Login,
  // Visitors have this route as well as members, and it keeps its own screen while the session is
  // locked.
  Logout: () => Logout,
  PrimeiroAcesso: () => PrimeiroAcesso,
  RecuperarSenhaStack: () => RecuperarSenhaStack,
  // Visitors reach this among the access screens, members through a route of their own after the
  // tabs.
  CentralDeAjuda: () => CentralDeAjuda,
  // The root stack gives this route the key `sucessoPage`, for visitors and for members under the
  // lock.
  SucessoPage: () => SucessoPage,
  // Besides its own route, this is what most root routes show while the session is locked: they
  // keep their name and get this component.
  BiometricValidation: () => BiometricValidation,
  // Placed before the tabs when the member is to be invited, so it opens first. If both
  // invitations are due, AtivarNotificacao comes after this one.
  ConviteAtiverBiometria: () => ConviteAtiverBiometria,
  SucessoAtivarBiometria: () => SucessoAtivarBiometria,
  AtivarBiometria: () => AtivarBiometriaScreen,
  AtivarNotificacao: () => AtivarNotificacao,
  DashboardScreen: () => DashboardScreen,
  GrupoDeFuncionalidadePage: () => GrupoDeFuncionalidadePage,
  PerfilStackScreen: () => PerfilStackScreen,
  // The route's name has an s that the component's lacks. The lock looks for `TermosUso`, so that
  // is the spelling to keep.
  TermosUso: () => TermoUso,
  // One of four screens that the root stack opens in landscape, with BarCode, CarteirinhaVirtual
  // and TokenCartaoVirtual. The orientation comes from the route's options, not from this table.
  VideoFullscreen: () => VideoFullscreen,
  BarCode: () => BarCode,
  // The root route is called CalendarList and asks for this key, so the two names aren't
  // interchangeable.
  CalendarListScreen: () => CalendarListScreen,
  BoletoStack: () => BoletoStack,
  CoparticipacaoStack: () => CoparticipacaoStack,
  DeclaracaoStack: () => DeclaracaoStack,
  CarteirinhaVirtual: () => CarteirinhaVirtual,
  TokenCartaoVirtual: () => TokenCartaoVirtual,
  CartaoVirtualStack: () => CartaoVirtualStack,
  InboxStack: () => InboxStack,
  NoticiasStack: () => NoticiasStack,
  BeneficiosStack: () => BeneficiosStack,
  InformacoesStack: () => InformacoesStack,
  EventosStack: () => EventosStack,
  ManuaisRevistasStack: () => ManuaisRevistasStack,
  AtualizacaoCadastralStack: () => AtualizacaoCadastralStack,
  MeusProtocolos: () => MeusProtocolos,
  SolicitacaoCartaoStack: () => SolicitacaoCartaoStack,
  CancelamentoPlano: () => CancelamentoPlano,
  SolicitacoesStack: () => SolicitacoesStack,
  SucessoCancelarSolicitacao: () => SucessoCancelarSolicitacao,
  FuncionalidadeEspecificaStack: () => FuncionalidadeEspecificaStack,
  // Serves two root routes: the member's, with the same name, and
  // TemplateSolicitacaoWithoutLoginStack, which visitors have too.
  TemplateSolicitacaoStack: () => TemplateSolicitacaoStack,
  TemplatePesquisaStack: () => TemplatePesquisaStack,
  RedeCredenciadaStack: () => RedeCredenciadaStack,
  BuscaMedicamentoStack: () => BuscaMedicamentoStack,
  ReembolsoStack: () => ReembolsoStack,
  ExtratoAutorizacaoStack: () => ExtratoAutorizacaoStack,
  ExtratoUtilizacaoStack: () => ExtratoUtilizacaoStack,
  ExtratoCotaCapitalStack: () => ExtratoCotaCapitalStack,
  InformeRendimentosStack: () => InformeRendimentosStack,
  DemonstrativoPagamentoStack: () => DemonstrativoPagamentoStack,
  // Links to appointments count on the screens ListaConsultas and `Detalhe_` with the
  // functionality's id inside this stack. Renaming them there means changing the paths in
  // `linking` too.
  MinhasConsultas: () => MinhasConsultas,
  ContatosStack: () => ContatosStack,
  PINSSStack: () => PINSSStack,
  TrocarSenha: () => TrocarSenha,
  Seguranca: () => Seguranca,
  SobreApp: () => SobreApp,
  ChatZornaStack: () => ChatZornaStack,
  CabineAtendimentoStack: () => CabineAtendimentoStack,
  // A root route for members and visitors alike. Its `navigationKey` changes with the session,
  // which closes the camera at a login or logout.
  CameraScreen: () => CameraScreen,
  ProntoAtendimentoConexaStack: () => ProntoAtendimentoConexaStack,
  APSStack: () => APSStack,
  RiruVivStack: () => RiruVivStack,
  ConsultaPresencial: () => ConsultaPresencial,
  ConsultaVideo: () => ConsultaVideo,
  ProntoAtendimentoNavigation: () => ProntoAtendimentoNavigation,
  FinalizaAgendamentoPresencial: () => FinalizaAgendamentoPresencial,
  FinalizaAgendamentoTeleconsulta: () => FinalizaAgendamentoTeleconsulta,
  ListaPendencias: () => ListaPendencias,
  DetalhePendencia: () => DetalhePendencia,
  CalendarDay: () => CalendarDay,
  // Keeps its own screen in a locked session, so a call can go on. Links name two screens inside
  // it, SalaEsperaTelecare and CallScreen.
  TelecareStack: () => TelecareStack,
  // Unlike TelecareStack, the queue is covered by the lock.
  FilaEspera: () => FilaEspera,
  FinalizaAgendamentoProntoAtendimento: () => FinalizaAgendamentoProntoAtendimento,
  // Draws the tabs of both TabInicial and TabInicialVisitante.
  Routes: () => Routes,
  ServicoStackScreen: () => ServicoStackScreen,
  GrupoStackScreen: () => GrupoStackScreen,
  LoginStackScreen: () => LoginStackScreen,
};

/**
 * A function, so that importing this module registers nothing by itself.
 */
export const registerFeatureScreens = () => registerScreens(loaders);

/** Loads the code of the first screen while the session key is being read. */
export function prepareFirstScreen() {
  // Even a delay of 0 lets the work that is under way finish before the modules load.
  const timer = setTimeout(() => {
    // Reading the import is enough to load a deferred module. `void` marks that the value isn't
    // needed.
    void InitialStackScreen;
    // Only a head start: if another screen opens first, its own loader still fetches it.
    loadScreen('BoasVindas');
  }, 0);
  // Lets the caller cancel the loading if it hasn't begun. Once the timer has fired, this has no
  // effect.
  return () => clearTimeout(timer);
}
