import { loadScreen, registerScreens, type ScreenLoaders } from '../core/navigation/screens';

/** Loads each screen's code when the screen first opens. A new feature adds its screens here. */
const loaders: ScreenLoaders = {
  WhitePage: () => (require('../ui/feedback/WhitePage') as typeof import('../ui/feedback/WhitePage')).WhitePage,
  Sandbox: () =>
    (require('../session/sandbox/SandboxStack') as typeof import('../session/sandbox/SandboxStack')).SandboxStack,
  BoasVindas: () =>
    (require('../session/welcome/BoasVindas') as typeof import('../session/welcome/BoasVindas')).BoasVindas,
  Login: () => (require('../session/Login') as typeof import('../session/Login')).Login,
  Logout: () => (require('../session/Logout') as typeof import('../session/Logout')).Logout,
  PrimeiroAcesso: () =>
    (require('../session/PrimeiroAcesso') as typeof import('../session/PrimeiroAcesso')).PrimeiroAcesso,
  RecuperarSenhaStack: () =>
    (require('../session/recovery') as typeof import('../session/recovery')).RecuperarSenhaStack,
  CentralDeAjuda: () =>
    (require('../session/CentralDeAjuda') as typeof import('../session/CentralDeAjuda')).CentralDeAjuda,
  SucessoPage: () => (require('../session/recovery') as typeof import('../session/recovery')).SucessoPage,
  BiometricValidation: () =>
    (require('../session/biometrics/BiometricValidation') as typeof import('../session/biometrics/BiometricValidation'))
      .BiometricValidation,
  ConviteAtiverBiometria: () =>
    (
      require('../session/biometrics/ConviteAtiverBiometria') as typeof import('../session/biometrics/ConviteAtiverBiometria')
    ).ConviteAtiverBiometria,
  SucessoAtivarBiometria: () =>
    (
      require('../session/biometrics/SucessoAtivarBiometria') as typeof import('../session/biometrics/SucessoAtivarBiometria')
    ).SucessoAtivarBiometria,
  AtivarBiometria: () =>
    (
      require('../session/biometrics/AtivarBiometriaScreen') as typeof import('../session/biometrics/AtivarBiometriaScreen')
    ).AtivarBiometriaScreen,
  AtivarNotificacao: () =>
    (require('../notifications/AtivarNotificacao') as typeof import('../notifications/AtivarNotificacao'))
      .AtivarNotificacao,
  DashboardScreen: () => (require('../dashboard') as typeof import('../dashboard')).DashboardScreen,
  GrupoDeFuncionalidadePage: () => (require('../dashboard') as typeof import('../dashboard')).GrupoDeFuncionalidadePage,
  PerfilStackScreen: () =>
    (require('../profile/PerfilStackScreen') as typeof import('../profile/PerfilStackScreen')).PerfilStackScreen,
  TermosUso: () => (require('../session/terms') as typeof import('../session/terms')).TermoUso,
  VideoFullscreen: () => (require('../landscape') as typeof import('../landscape')).VideoFullscreen,
  BarCode: () => (require('../landscape') as typeof import('../landscape')).BarCode,
  CalendarListScreen: () =>
    (require('../ui/calendar/CalendarListScreen') as typeof import('../ui/calendar/CalendarListScreen'))
      .CalendarListScreen,
  BoletoStack: () =>
    (require('../billing/bills/BoletoStack') as typeof import('../billing/bills/BoletoStack')).BoletoStack,
  CoparticipacaoStack: () =>
    (require('../billing/copayment/CoparticipacaoStack') as typeof import('../billing/copayment/CoparticipacaoStack'))
      .CoparticipacaoStack,
  DeclaracaoStack: () =>
    (require('../billing/declarations/DeclaracaoStack') as typeof import('../billing/declarations/DeclaracaoStack'))
      .DeclaracaoStack,
  CarteirinhaVirtual: () =>
    (require('../card/standard/CarteirinhaVirtual') as typeof import('../card/standard/CarteirinhaVirtual'))
      .CarteirinhaVirtual,
  TokenCartaoVirtual: () =>
    (require('../card/standard/TokenCartaoVirtual') as typeof import('../card/standard/TokenCartaoVirtual'))
      .TokenCartaoVirtual,
  CartaoVirtualStack: () =>
    (require('../card/CartaoVirtualStack') as typeof import('../card/CartaoVirtualStack')).CartaoVirtualStack,
  InboxStack: () =>
    (require('../notifications/inbox/InboxStack') as typeof import('../notifications/inbox/InboxStack')).InboxStack,
  NoticiasStack: () =>
    (require('../content/news/NoticiasStack') as typeof import('../content/news/NoticiasStack')).NoticiasStack,
  BeneficiosStack: () =>
    (require('../content/pages/PagesStack') as typeof import('../content/pages/PagesStack')).BeneficiosStack,
  InformacoesStack: () =>
    (require('../content/pages/PagesStack') as typeof import('../content/pages/PagesStack')).InformacoesStack,
  EventosStack: () =>
    (require('../content/events/EventosStack') as typeof import('../content/events/EventosStack')).EventosStack,
  ManuaisRevistasStack: () =>
    (
      require('../content/publications/ManuaisRevistasStack') as typeof import('../content/publications/ManuaisRevistasStack')
    ).ManuaisRevistasStack,
  AtualizacaoCadastralStack: () =>
    (require('../requests/lists/stacks') as typeof import('../requests/lists/stacks')).AtualizacaoCadastralStack,
  MeusProtocolos: () =>
    (require('../requests/lists/stacks') as typeof import('../requests/lists/stacks')).MeusProtocolos,
  SolicitacaoCartaoStack: () =>
    (require('../requests/lists/stacks') as typeof import('../requests/lists/stacks')).SolicitacaoCartaoStack,
  CancelamentoPlano: () =>
    (require('../requests/lists/stacks') as typeof import('../requests/lists/stacks')).CancelamentoPlano,
  SolicitacoesStack: () =>
    (require('../requests/lists/stacks') as typeof import('../requests/lists/stacks')).SolicitacoesStack,
  SucessoCancelarSolicitacao: () =>
    (
      require('../requests/lists/SucessoCancelarSolicitacao') as typeof import('../requests/lists/SucessoCancelarSolicitacao')
    ).SucessoCancelarSolicitacao,
  FuncionalidadeEspecificaStack: () =>
    (
      require('../requests/custom/FuncionalidadeEspecificaStack') as typeof import('../requests/custom/FuncionalidadeEspecificaStack')
    ).FuncionalidadeEspecificaStack,
  TemplateSolicitacaoStack: () =>
    (
      require('../requests/wizard/TemplateSolicitacaoStack') as typeof import('../requests/wizard/TemplateSolicitacaoStack')
    ).TemplateSolicitacaoStack,
  TemplatePesquisaStack: () =>
    (require('../requests/survey/TemplatePesquisaStack') as typeof import('../requests/survey/TemplatePesquisaStack'))
      .TemplatePesquisaStack,
  RedeCredenciadaStack: () =>
    (require('../network/RedeCredenciadaStack') as typeof import('../network/RedeCredenciadaStack'))
      .RedeCredenciadaStack,
  BuscaMedicamentoStack: () =>
    (
      require('../network/medications/BuscaMedicamentoStack') as typeof import('../network/medications/BuscaMedicamentoStack')
    ).BuscaMedicamentoStack,
  ReembolsoStack: () =>
    (require('../statements/refunds/ReembolsoStack') as typeof import('../statements/refunds/ReembolsoStack'))
      .ReembolsoStack,
  ExtratoAutorizacaoStack: () =>
    (
      require('../statements/authorisations/ExtratoAutorizacaoStack') as typeof import('../statements/authorisations/ExtratoAutorizacaoStack')
    ).ExtratoAutorizacaoStack,
  ExtratoUtilizacaoStack: () =>
    (
      require('../statements/usage/ExtratoUtilizacaoStack') as typeof import('../statements/usage/ExtratoUtilizacaoStack')
    ).ExtratoUtilizacaoStack,
  ExtratoCotaCapitalStack: () =>
    (require('../statements/providerDocuments/stacks') as typeof import('../statements/providerDocuments/stacks'))
      .ExtratoCotaCapitalStack,
  InformeRendimentosStack: () =>
    (require('../statements/providerDocuments/stacks') as typeof import('../statements/providerDocuments/stacks'))
      .InformeRendimentosStack,
  DemonstrativoPagamentoStack: () =>
    (
      require('../statements/payments/DemonstrativoPagamentoStack') as typeof import('../statements/payments/DemonstrativoPagamentoStack')
    ).DemonstrativoPagamentoStack,
  MinhasConsultas: () =>
    (require('../appointments/MinhasConsultas') as typeof import('../appointments/MinhasConsultas')).MinhasConsultas,
  ContatosStack: () =>
    (require('../profile/contacts/ContatosStack') as typeof import('../profile/contacts/ContatosStack')).ContatosStack,
  PINSSStack: () => (require('../profile/plan/PINSSStack') as typeof import('../profile/plan/PINSSStack')).PINSSStack,
  TrocarSenha: () =>
    (require('../profile/security/TrocarSenha') as typeof import('../profile/security/TrocarSenha')).TrocarSenha,
  Seguranca: () =>
    (require('../profile/security/Seguranca') as typeof import('../profile/security/Seguranca')).Seguranca,
  SobreApp: () => (require('../profile/about/SobreApp') as typeof import('../profile/about/SobreApp')).SobreApp,
  ChatZornaStack: () =>
    (require('../profile/chat/ChatZornaStack') as typeof import('../profile/chat/ChatZornaStack')).ChatZornaStack,
  CabineAtendimentoStack: () =>
    (require('../telecare/booth/CabineAtendimentoStack') as typeof import('../telecare/booth/CabineAtendimentoStack'))
      .CabineAtendimentoStack,
  CameraScreen: () =>
    (require('../telecare/booth/CameraScreen') as typeof import('../telecare/booth/CameraScreen')).CameraScreen,
  ProntoAtendimentoConexaStack: () =>
    (
      require('../telecare/partner/ProntoAtendimentoConexaStack') as typeof import('../telecare/partner/ProntoAtendimentoConexaStack')
    ).ProntoAtendimentoConexaStack,
  APSStack: () => (require('../primarycare/APSStack') as typeof import('../primarycare/APSStack')).APSStack,
  RiruVivStack: () => (require('../home/RiruVivStack') as typeof import('../home/RiruVivStack')).RiruVivStack,
  ConsultaPresencial: () =>
    (require('../booking/inPerson/ConsultaPresencial') as typeof import('../booking/inPerson/ConsultaPresencial'))
      .ConsultaPresencial,
  ConsultaVideo: () =>
    (require('../booking/video/ConsultaVideo') as typeof import('../booking/video/ConsultaVideo')).ConsultaVideo,
  ProntoAtendimentoNavigation: () =>
    (
      require('../booking/urgent/ProntoAtendimentoNavigation') as typeof import('../booking/urgent/ProntoAtendimentoNavigation')
    ).ProntoAtendimentoNavigation,
  FinalizaAgendamentoPresencial: () =>
    (require('../booking/FinishScreen') as typeof import('../booking/FinishScreen')).FinalizaAgendamentoPresencial,
  FinalizaAgendamentoTeleconsulta: () =>
    (require('../booking/FinishScreen') as typeof import('../booking/FinishScreen')).FinalizaAgendamentoTeleconsulta,
  ListaPendencias: () =>
    (require('../booking/pending/ListaPendencias') as typeof import('../booking/pending/ListaPendencias'))
      .ListaPendencias,
  DetalhePendencia: () =>
    (require('../booking/pending/DetalhePendencia') as typeof import('../booking/pending/DetalhePendencia'))
      .DetalhePendencia,
  CalendarDay: () =>
    (require('../booking/times/CalendarDay') as typeof import('../booking/times/CalendarDay')).CalendarDay,
  TelecareStack: () =>
    (require('../telecare/TelecareStack') as typeof import('../telecare/TelecareStack')).TelecareStack,
  FilaEspera: () =>
    (require('../telecare/queue/FilaEspera') as typeof import('../telecare/queue/FilaEspera')).FilaEspera,
  FinalizaAgendamentoProntoAtendimento: () =>
    (
      require('../telecare/queue/FinalizaAgendamentoProntoAtendimento') as typeof import('../telecare/queue/FinalizaAgendamentoProntoAtendimento')
    ).FinalizaAgendamentoProntoAtendimento,
  Routes: () => (require('./tabs') as typeof import('./tabs')).Routes,
  ServicoStackScreen: () => (require('./tabs') as typeof import('./tabs')).ServicoStackScreen,
  LoginStackScreen: () => (require('./tabs') as typeof import('./tabs')).LoginStackScreen,
};

export const registerFeatureScreens = () => registerScreens(loaders);

/** Loads the code of the first screen while the session key is being read. */
export function prepareFirstScreen() {
  const timer = setTimeout(() => {
    require('./InitialStackScreen');
    loadScreen('BoasVindas');
  }, 0);
  return () => clearTimeout(timer);
}
