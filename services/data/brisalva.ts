import { functionalitiesBrisalva } from './brisalvaFunctionalities.ts';
import { calls } from './calls.ts';
import { clientKeys, forms } from './formIds.ts';
import type { Operator } from './operator.ts';

/** A smaller offer with fewer settings, and without most optional fields. */
export const brisalva: Operator = {
  key: 'brisalva',
  ownBundle: 'com.example.brisalva',
  aplicacao: {
    bundle: 'com.example.brisalva.operadora',
    idOperadora: '4202',
    operadoraNome: 'Brisalva Vida',
    numeroAns: '000420',
    kxhash: 'bv-2c80de14',
    versaoConfiguracao: '7',
    dataVersaoConfiguracao: `${Date.parse('2026-10-02T14:40:00-03:00')}`,
    clientKey: clientKeys.brisalva,
    textos: {
      sobreApp: 'Brisalva Vida: um plano simples, do jeito que a sua rotina pede.',
      vinculoContrato: 'Família',
      tituloMagicLinkAcessarOutraConta: 'Este link é de outra pessoa',
      textoMagicLinkAcessarOutraConta: 'Quer sair da sua conta e entrar na dela?',
      textoBotaoConfirmarMagicLinkAcessarOutraConta: 'ENTRAR',
    },
    exibeBanners: true,
    bannerMovimentoAutomatico: false,
    visualizaContratosVazios: false,
    versaoMinimaAndroid: '16.0.0',
    versaoMinimaIos: '16.0.0',
    idAppLojaAndroid: 'com.example.brisalva',
    idAppLojaIos: 'id0000004202',
  },
  tabBar: [
    { id: '47777', key: 'servicos', nome: 'Meu plano', label: 'Meu plano', icone: 'Dash_home' },
    { id: '14', key: 'boleto', nome: 'Boletos', label: 'Boletos', icone: 'Dash_boletos', loginObrigatorio: true },
    { id: '47888', key: 'perfil', nome: 'Eu', label: 'Eu', icone: 'Dash_user' },
  ],
  dashBoard: [
    {
      id: '3',
      key: 'cartao',
      nome: 'Cartão da família',
      label: 'Cartão da família',
      icone: 'Dash_carteirinha',
      loginObrigatorio: true,
    },
    { id: '4', key: 'rede', nome: 'Onde me atendem', label: 'Onde me atendem', icone: 'Dash_route' },
    {
      id: '11',
      key: 'coparticipacao',
      nome: 'Quanto usei',
      label: 'Coparticipação',
      icone: 'Dash_coparticipacao',
      loginObrigatorio: true,
    },
    {
      id: '8',
      key: 'contatos',
      nome: 'Ligue para nós',
      label: 'Contatos',
      icone: 'Dash_whatsapp',
      corIcone: '#B8480B',
    },
    { id: '2', key: 'agendamento', nome: 'Agendar', label: 'Agendar', icone: 'Dash_consulta' },
  ],
  home: { slots: [] },
  configuracaoAcesso: {
    boasVindas: {
      id: '136',
      ativo: true,
      parametros: {
        botaoEntrarAtivo: true,
        botaoEntrarLabel: 'Já sou Brisalva',
        botaoVisitanteAtivo: false,
        textos: { cabecalho: 'Leve como a brisa. Perto como a família.' },
      },
    },
    login: {
      id: '9',
      ativo: true,
      rotas: calls('acesso', { login: '/login', logout: '/logout' }),
      parametros: {
        formularios: { formLogin: forms.brisalva.login },
        idTermosUso: '2301',
        utilizaBiometria: false,
        textos: {
          tituloNavegacao: 'Acesso',
          cabecalho: 'Que bom ver você!',
          botaoEnviar: 'Acessar',
          tituloAlertaNovoTermosUso: 'Mudamos nossas regras',
          textoAlertaNovoTermosUso: 'Dê uma olhada nos novos termos antes de continuar.',
        },
      },
    },
    primeiroAcesso: { id: '134', ativo: false },
    recuperarSenha: {
      id: '137',
      ativo: true,
      rotas: calls('acesso', {
        recuperarSenhaIdentificacao: '/senha/identificacao',
        recuperarSenhaConfirmarIdentidade: '/senha/identidade',
        recuperarSenhaConfirmarCodigo: '/senha/codigo',
        recuperarSenhaNovaSenha: '/senha/nova',
      }),
      parametros: {
        formularios: {
          formIdentificacao: forms.brisalva.identification,
          formRedefinirSenha: forms.brisalva.newPassword,
        },
        botaoRecuperarSenhaQuestionarioAtivo: false,
        textos: {
          esqueciSenhaTituloNavegacao: 'Esqueci a senha',
          esqueciSenhaCabecalho: 'Acontece! Diga quem é você.',
          esqueciSenhaBotaoEnviar: 'Avançar',
          confirmarIdentidadeTituloNavegacao: 'Esqueci a senha',
          confirmarIdentidadeCabecalho: 'Por onde mandamos seu código?',
          confirmarIdentidadeBotaoEnviar: 'Mandar',
          confirmarCodigoTituloNavegacao: 'Esqueci a senha',
          confirmarCodigoCabecalho: 'Digite o código que chegou para você.',
          redefinirSenhaTituloNavegacao: 'Senha nova',
          redefinirSenhaCabecalho: 'Capriche!',
          redefinirSenhaBotaoEnviar: 'Pronto',
        },
      },
    },
    centralDeAjuda: { id: '139', ativo: true, parametros: { textos: { tituloNavegacao: 'Precisa de ajuda?' } } },
  },
  funcionalidades: functionalitiesBrisalva,
  mensageria: { rotas: {} },
  schemes: {
    '': {
      statusBar: { statusBarStyle: 'dark', corFundoStatusBar: '#FFFFFF' },
      aplicacao: { corPrimariaAplicacao: '#5B2A86', corSecundariaAplicacao: '#C4560B', corFundoAplicacao: '#FFFFFF' },
      botaoPrincipal: { corBotaoPrincipal: '#5B2A86', corTextoBotaoPrincipal: '#FFFFFF' },
      botaoSecundario: { corBotaoSecundario: '#FFE9D6', corTextoBotaoSecundario: '#8A3605' },
      botaoNegativo: { corBotaoNegativo: '#A61B3C', corTextoBotaoNegativo: '#FFFFFF' },
      formBuilder: {
        corPrincipalFormBuilder: '#5B2A86',
        corErroFormBuilder: '#A61B3C',
        corAlertaFormBuilder: '#8A3605',
      },
      dashboard: { corIconeDashboard: '#5B2A86', corTextoDashboard: '#3A2150' },
      navegacao: {
        corIconeNavegacao: '#B8480B',
        corTituloNavegacao: '#3A2150',
        corSubtituloNavegacao: '#6B5680',
        corVoltarNavegacao: '#B8480B',
        corAbaNavegacao: '#5B2A86',
      },
      tabbar: { corIconeTabbarSelecionado: '#B8480B', corIconeTabbarPadrao: '#6B5680' },
      imagensMobile: {
        logoClienteMobile: 'files/brisalva/logo.png',
        logoLoginMobile: 'files/brisalva/logo.png',
        logoWelcomeMobile: 'files/brisalva/welcome.png',
      },
    },
  },
};
