import { loadScreen, registerScreens, type ScreenLoaders } from '../core/navigation/screens';

/** Where each screen's code is. It loads when the screen first opens; a feature adds its own here. */
const loaders: ScreenLoaders = {
  WhitePage: () => require('../ui/feedback/WhitePage').WhitePage,
  Sandbox: () => require('../session/sandbox').SandboxStack,
  BoasVindas: () => require('../session/welcome').BoasVindas,
  Login: () => require('../session/login').Login,
  Logout: () => require('../session/logout').Logout,
  PrimeiroAcesso: () => require('../session/firstAccess').PrimeiroAcesso,
  RecuperarSenhaStack: () => require('../session/recovery').RecuperarSenhaStack,
  CentralDeAjuda: () => require('../session/helpCentre').CentralDeAjuda,
  SucessoPage: () => require('../session/recovery').SucessoPage,
  BiometricValidation: () => require('../session/biometrics/BiometricValidation').BiometricValidation,
  ConviteAtiverBiometria: () => require('../session/biometrics/ConviteAtiverBiometria').ConviteAtiverBiometria,
  SucessoAtivarBiometria: () => require('../session/biometrics/SucessoAtivarBiometria').SucessoAtivarBiometria,
  AtivarBiometria: () => require('../session/biometrics/AtivarBiometriaScreen').AtivarBiometriaScreen,
  AtivarNotificacao: () => require('../notifications/AtivarNotificacao').AtivarNotificacao,
  DashboardScreen: () => require('../dashboard').DashboardScreen,
  GrupoDeFuncionalidadePage: () => require('../dashboard').GrupoDeFuncionalidadePage,
  PerfilStackScreen: () => require('../profile').PerfilStackScreen,
  TermosUso: () => require('../session/terms').TermoUso,
  VideoFullscreen: () => require('../landscape').VideoFullscreen,
  BarCode: () => require('../landscape').BarCode,
  CalendarListComponent: () => require('../ui/calendar/CalendarListScreen').CalendarListComponent,
  BoletoStack: () => require('../billing/bills/BoletoStack').BoletoStack,
  CoparticipacaoStack: () => require('../billing/copayment/CoparticipacaoStack').CoparticipacaoStack,
  DeclaracaoStack: () => require('../billing/declarations/DeclaracaoStack').DeclaracaoStack,
  CarteirinhaVirtual: () => require('../card/standard/CarteirinhaVirtual').CarteirinhaVirtual,
  TokenCartaoVirtual: () => require('../card/standard/TokenCartaoVirtual').TokenCartaoVirtual,
  CartaoVirtualStack: () => require('../card/CartaoVirtualStack').CartaoVirtualStack,
  InboxStack: () => require('../notifications/inbox/InboxStack').InboxStack,
  NoticiasStack: () => require('../content/news/NoticiasStack').NoticiasStack,
  BeneficiosStack: () => require('../content/pages/PagesStack').BeneficiosStack,
  InformacoesStack: () => require('../content/pages/PagesStack').InformacoesStack,
  EventosStack: () => require('../content/events/EventosStack').EventosStack,
  ManuaisRevistasStack: () => require('../content/publications/ManuaisRevistasStack').ManuaisRevistasStack,
  AtualizacaoCadastralStack: () => require('../requests/lists/stacks').AtualizacaoCadastralStack,
  MeusProtocolos: () => require('../requests/lists/stacks').MeusProtocolos,
  SolicitacaoCartaoStack: () => require('../requests/lists/stacks').SolicitacaoCartaoStack,
  CancelamentoPlano: () => require('../requests/lists/stacks').CancelamentoPlano,
  SolicitacoesStack: () => require('../requests/lists/stacks').SolicitacoesStack,
  SucessoCancelarSolicitacao: () => require('../requests/lists/SucessoCancelarSolicitacao').SucessoCancelarSolicitacao,
  FuncionalidadeEspecificaStack: () =>
    require('../requests/custom/FuncionalidadeEspecificaStack').FuncionalidadeEspecificaStack,
  TemplateSolicitacaoStack: () => require('../requests/wizard/TemplateSolicitacaoStack').TemplateSolicitacaoStack,
  TemplatePesquisaStack: () => require('../requests/survey/TemplatePesquisaStack').TemplatePesquisaStack,
  RedeCredenciadaStack: () => require('../network/RedeCredenciadaStack').RedeCredenciadaStack,
  BuscaMedicamentoStack: () => require('../network/medications/BuscaMedicamentoStack').BuscaMedicamentoStack,
  ReembolsoStack: () => require('../statements/refunds/ReembolsoStack').ReembolsoStack,
  ExtratoAutorizacaoStack: () =>
    require('../statements/authorisations/ExtratoAutorizacaoStack').ExtratoAutorizacaoStack,
  ExtratoUtilizacaoStack: () => require('../statements/usage/ExtratoUtilizacaoStack').ExtratoUtilizacaoStack,
  ExtratoCotaCapitalStack: () => require('../statements/providerDocuments/stacks').ExtratoCotaCapitalStack,
  InformeRendimentosStack: () => require('../statements/providerDocuments/stacks').InformeRendimentosStack,
  DemonstrativoPagamentoStack: () =>
    require('../statements/payments/DemonstrativoPagamentoStack').DemonstrativoPagamentoStack,
  MinhasConsultas: () => require('../appointments/MinhasConsultas').MinhasConsultas,
  ContatosStack: () => require('../profile/contacts/ContatosStack').ContatosStack,
  PINSSStack: () => require('../profile/plan/PINSSStack').PINSSStack,
  TrocarSenha: () => require('../profile/security/TrocarSenha').TrocarSenha,
  Seguranca: () => require('../profile/security/Seguranca').Seguranca,
  SobreApp: () => require('../profile/about/SobreApp').SobreApp,
  ChatZornaStack: () => require('../profile/chat/ChatZornaStack').ChatZornaStack,
  CabineAtendimentoStack: () => require('../telecare/booth/CabineAtendimentoStack').CabineAtendimentoStack,
  CameraScreen: () => require('../telecare/booth/CameraScreen').CameraScreen,
  ProntoAtendimentoConexaStack: () =>
    require('../telecare/partner/ProntoAtendimentoConexaStack').ProntoAtendimentoConexaStack,
  APSStack: () => require('../primarycare/APSStack').APSStack,
  RiruVivStack: () => require('../home/RiruVivStack').RiruVivStack,
  ConsultaPresencial: () => require('../booking/inPerson/ConsultaPresencial').ConsultaPresencial,
  ConsultaVideo: () => require('../booking/video/ConsultaVideo').ConsultaVideo,
  ProntoAtendimentoNavigation: () =>
    require('../booking/urgent/ProntoAtendimentoNavigation').ProntoAtendimentoNavigation,
  FinalizaAgendamentoPresencial: () =>
    require('../booking/finish/FinalizaAgendamentoPresencial').FinalizaAgendamentoPresencial,
  FinalizaAgendamentoTeleconsulta: () =>
    require('../booking/finish/FinalizaAgendamentoTeleconsulta').FinalizaAgendamentoTeleconsulta,
  ListaPendencias: () => require('../booking/pending/ListaPendencias').ListaPendencias,
  DetalhePendencia: () => require('../booking/pending/DetalhePendencia').DetalhePendencia,
  CalendarDay: () => require('../booking/times/CalendarDay').CalendarDay,
  TelecareStack: () => require('../telecare/TelecareStack').TelecareStack,
  FilaEspera: () => require('../telecare/queue/FilaEspera').FilaEspera,
  FinalizaAgendamentoProntoAtendimento: () =>
    require('../telecare/queue/FinalizaAgendamentoProntoAtendimento').FinalizaAgendamentoProntoAtendimento,
  Routes: () => require('./tabs').Routes,
  ServicoStackScreen: () => require('./tabs').ServicoStackScreen,
  LoginStackScreen: () => require('./tabs').LoginStackScreen,
};

export const registerFeatureScreens = () => registerScreens(loaders);

/** Evaluates the code of the first screen while the session key is waited for. */
export function prepareFirstScreen() {
  const timer = setTimeout(() => {
    require('./InitialStackScreen');
    loadScreen('BoasVindas');
  }, 0);
  return () => clearTimeout(timer);
}
