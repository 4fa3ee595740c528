/*
 * Builds the base record of one sample operator: its identity, menus, welcome and help screens,
 * and colour schemes. Menu items come from entry and memberEntry, and some are spread into a new
 * object that adds or replaces label, corIcone, tipo or nested funcionalidades; the override has
 * to follow the spread to win. The item ids tie the menus to the functionality settings, as '10'
 * does for the refund item. The slots, functionalities, messaging routes and templates start
 * empty, for the features to add to. dataVersaoConfiguracao is a string of epoch milliseconds, and
 * its -03:00 offset makes 09:15 count as 12:15 UTC.
 */
import { entry, memberEntry } from '../helpers/entry.ts';
import { clientKeys } from './formIds.ts';
import type { Operator, Scheme } from './operator.ts';

/**
 * Serves as the "" scheme itself and as the base of cooperados, which replaces five blocks. The
 * spread is shallow, so a replaced block must list all its keys: without corFundoAplicacao in the
 * cooperados aplicacao block, that scheme would have no such colour rather than inherit '#FFFFFF'.
 * Blocks that are not replaced, such as navegacao and imagensMobile, are the same objects in both
 * schemes, so changing one at run time changes both. That is also why corIconeDashboard becomes
 * '#17517E' for cooperados while corIconeNavegacao stays '#0B7A75'. Block and key names are plain
 * strings to the type, so a misspelt one compiles.
 */
const colours: Scheme = {
  statusBar: { statusBarStyle: 'dark', corFundoStatusBar: '#FFFFFF' },
  aplicacao: { corPrimariaAplicacao: '#0B7A75', corSecundariaAplicacao: '#2F7D32', corFundoAplicacao: '#FFFFFF' },
  botaoPrincipal: { corBotaoPrincipal: '#0B7A75', corTextoBotaoPrincipal: '#FFFFFF' },
  botaoSecundario: { corBotaoSecundario: '#E3F2F1', corTextoBotaoSecundario: '#075E5A' },
  botaoNegativo: { corBotaoNegativo: '#B3261E', corTextoBotaoNegativo: '#FFFFFF' },
  formBuilder: {
    corPrincipalFormBuilder: '#0B7A75',
    corErroFormBuilder: '#B3261E',
    corAlertaFormBuilder: '#8A5A00',
  },
  dashboard: { corIconeDashboard: '#0B7A75', corTextoDashboard: '#24403F' },
  navegacao: {
    corIconeNavegacao: '#0B7A75',
    corTituloNavegacao: '#163534',
    corSubtituloNavegacao: '#4A6665',
    corVoltarNavegacao: '#0B7A75',
    corAbaNavegacao: '#0B7A75',
  },
  tabbar: { corIconeTabbarSelecionado: '#0B7A75', corIconeTabbarPadrao: '#5F7372' },
  imagensMobile: {
    logoClienteMobile: 'files/zelumar/logo.png',
    logoLoginMobile: 'files/zelumar/logo.png',
    logoWelcomeMobile: 'files/zelumar/welcome.png',
  },
};

/** A full offer: every kind of entry that the dashboard and the tab bar know. */
export const zelumar: Operator = {
  key: 'zelumar',
  ownBundle: 'com.example.zelumar',
  aplicacao: {
    bundle: 'com.example.zelumar.operadora',
    idOperadora: '4101',
    operadoraNome: 'Zelumar Saúde',
    numeroAns: '000410',
    urlSiteANS: 'https://ans.example',
    kxhash: 'zl-7f3a91c2',
    versaoConfiguracao: '38',
    dataVersaoConfiguracao: `${Date.parse('2026-11-30T09:15:00-03:00')}`,
    clientKey: clientKeys.zelumar,
    textos: {
      sobreApp:
        'A Zelumar Saúde cuida de quem vive perto do mar. Neste aplicativo você encontra sua carteirinha, marca consultas, acompanha autorizações e fala com a gente a qualquer hora.',
      vinculoContrato: 'Contrato',
      textoCarregamentoDeslogarConta: 'Até logo! Estamos encerrando seu acesso.',
      tituloMagicLinkAcessarOutraConta: 'Entrar em outra conta?',
      textoMagicLinkAcessarOutraConta: 'Este link é de outra pessoa. Para usá-lo, sua conta sai deste aparelho.',
      textoBotaoConfirmarMagicLinkAcessarOutraConta: 'TROCAR',
    },
    ravinel: false,
    exibeBanners: true,
    bannerMovimentoAutomatico: true,
    visualizaContratosVazios: true,
    versaoMinimaAndroid: '16.0.0',
    versaoMinimaIos: '16.0.0',
    idAppLojaAndroid: 'com.example.zelumar',
    idAppLojaIos: 'id0000004101',
    mobile: {
      timeoutRequestHTTP: 20,
      utilizaRelogin: true,
      reloginIntervaloSolicitaMinutos: 60,
      reloginNumeroMaximoFalhas: 3,
      reloginPeriodoMaximoSemReloginMinutos: 1440,
      tempoLogRelogin: 30,
    },
  },
  tabBar: [
    entry('47999', 'riruviv', 'Início', 'Dash_home'),
    entry('47777', 'servicos', 'Serviços', 'Dash_services'),
    memberEntry('1', 'inbox', 'Avisos', 'Dash_notification'),
    { ...entry('47888', 'perfil', 'Perfil', 'Dash_user'), label: 'Meu perfil' },
  ],
  dashBoard: [
    memberEntry('3', 'cartao', 'Carteirinha', 'Dash_carteirinha'),
    entry('4', 'rede', 'Rede credenciada', 'Dash_rede'),
    memberEntry('53', 'consultas', 'Minhas consultas', 'Dash_consulta'),
    { ...memberEntry('60', 'prontoAtendimento', 'Plantão parceiro', 'Dash_headset'), corIcone: '#B3261E' },
    {
      ...entry('200', 'financeiro', 'Financeiro', 'Dash_financeiro'),
      tipo: 'grupo',
      funcionalidades: [
        memberEntry('14', 'boleto', 'Boletos', 'Dash_boletos'),
        memberEntry('11', 'coparticipacao', 'Coparticipação', 'Dash_coparticipacao'),
        memberEntry('10', 'reembolso', 'Reembolso', 'Dash_reembolso'),
        {
          ...memberEntry('20', 'declaracoes', 'Declarações e informe para o imposto de renda', 'Dash_imposto_renda'),
          label: 'Declarações',
        },
      ],
    },
    {
      ...entry('201', 'autorizacoes', 'Autorizações e solicitações', 'Dash_autorizacoes'),
      tipo: 'grupo',
      escondeParaVisitante: true,
      funcionalidades: [
        memberEntry('31', 'extratoAutorizacao', 'Autorizações', 'Dash_solicita_autorizacoes'),
        memberEntry('49', 'protocolos', 'Meus protocolos', 'Dash_solicitacoes'),
        memberEntry('50', 'segundaVia', 'Segunda via do cartão', 'Dash_2via_cartao'),
      ],
    },
    { ...entry('5', 'medicamento', 'Farmácias e descontos', 'files/zelumar/farmacia.svg'), label: 'Farmácias' },
    memberEntry('61', 'aps', 'Cuidado contínuo', 'files/zelumar/cuidado.svg'),
    entry('0', 'noticias', 'Notícias', 'Dash_noticias'),
    entry('18', 'manuais', 'Manuais e revistas', 'Dash_manuais'),
    { ...entry('8', 'contatos', 'Fale com a Zelumar', 'Dash_contatos'), label: 'Contatos' },
    {
      ...memberEntry('55', 'utilizacao', 'Extrato de utilização do plano', 'Dash_historico'),
      label: 'Extrato de utilização',
      escondeParaVisitante: true,
    },
    {
      ...memberEntry(
        '9012',
        'programaMares',
        'Programa Marés: bem-estar para gestantes e recém-nascidos',
        'files/zelumar/mares.png',
      ),
      label: 'Programa Marés',
    },
    { ...entry('56', 'pesquisa', 'Pesquisas', 'Dash_graficos'), funcionalidade_interna: true },
  ],
  home: { slots: [] },
  configuracaoAcesso: {
    boasVindas: {
      id: '136',
      ativo: true,
      parametros: {
        botaoEntrarAtivo: true,
        botaoEntrarLabel: 'Entrar',
        botaoVisitanteAtivo: true,
        botaoVisitanteTexto: 'Conhecer como visitante',
        textos: {
          tituloNavegacao: 'Boas-vindas',
          cabecalho: 'Sua saúde em boas mãos, da carteirinha à consulta por vídeo.',
          rodape: 'Zelumar Saúde · Registro ANS nº 00.041-0',
        },
      },
    },
    centralDeAjuda: { id: '139', ativo: true, parametros: { textos: { tituloNavegacao: 'Central de ajuda' } } },
  },
  funcionalidades: {},
  mensageria: { rotas: {} },
  templates: [],
  schemes: {
    '': colours,
    // The scheme of members who are also doctors of the cooperative.
    cooperados: {
      ...colours,
      aplicacao: { corPrimariaAplicacao: '#17517E', corSecundariaAplicacao: '#0B7A75', corFundoAplicacao: '#FFFFFF' },
      botaoPrincipal: { corBotaoPrincipal: '#17517E', corTextoBotaoPrincipal: '#FFFFFF' },
      botaoSecundario: { corBotaoSecundario: '#E2EEF7', corTextoBotaoSecundario: '#123F62' },
      dashboard: { corIconeDashboard: '#17517E', corTextoDashboard: '#1D3547' },
      tabbar: { corIconeTabbarSelecionado: '#17517E', corIconeTabbarPadrao: '#5B6B78' },
    },
  },
};
