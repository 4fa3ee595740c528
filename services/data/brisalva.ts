import { entry, memberEntry } from '../helpers/entry.ts';
import { clientKeys } from './formIds.ts';
import type { Operator } from './operator.ts';

/** A smaller offer with fewer settings, without most optional fields, and with more in its tab bar. */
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
    mobile: {
      utilizaRelogin: true,
      reloginIntervaloSolicitaMinutos: 30,
      reloginNumeroMaximoFalhas: 4,
      reloginPeriodoMaximoSemReloginMinutos: 1440,
    },
  },
  tabBar: [
    entry('47777', 'servicos', 'Meu plano', 'Dash_home'),
    memberEntry('14', 'boleto', 'Boletos', 'Dash_boletos'),
    {
      ...entry('210', 'uso', 'Extratos', 'Dash_historico'),
      tipo: 'grupo',
      funcionalidades: [
        memberEntry('31', 'extratoAutorizacao', 'Minhas guias', 'Dash_autorizacoes'),
        memberEntry('55', 'utilizacao', 'Meus atendimentos', 'Dash_historico'),
      ],
    },
    memberEntry('61', 'aps', 'Cuidado', 'Dash_cooperado'),
    entry('9021', 'bemViver', 'Bem Viver', 'Dash_beneficios'),
    entry('47888', 'perfil', 'Eu', 'Dash_user'),
  ],
  dashBoard: [
    memberEntry('3', 'cartao', 'Cartão da família', 'Dash_carteirinha'),
    entry('4', 'rede', 'Onde me atendem', 'Dash_route'),
    { ...memberEntry('11', 'coparticipacao', 'Quanto usei', 'Dash_coparticipacao'), label: 'Coparticipação' },
    { ...entry('8', 'contatos', 'Ligue para nós', 'Dash_whatsapp'), label: 'Contatos', corIcone: '#B8480B' },
  ],
  home: { slots: [] },
  configuracaoAcesso: {
    boasVindas: {
      id: '136',
      ativo: true,
      parametros: {
        botaoEntrarAtivo: true,
        botaoEntrarLabel: 'Já sou Brisalva',
        botaoVisitanteAtivo: true,
        botaoVisitanteTexto: 'Dar uma olhada',
        textos: { cabecalho: 'Leve como a brisa. Perto como a família.' },
      },
    },
    centralDeAjuda: { id: '139', ativo: true, parametros: { textos: { tituloNavegacao: 'Precisa de ajuda?' } } },
  },
  funcionalidades: {},
  mensageria: { rotas: {} },
  templates: [],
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
