/*
 * Supplies the routes, parameters and texts behind the operator's menu items, keyed by the id that
 * the item carries in the tab bar or dashboard. Four themed records are built when the module
 * loads and then merged into the one exported record. Route paths pass through calls together with
 * a group name such as 'kxHub' or 'cms', so a path has meaning within its group. Some menu ids
 * have no settings here, among them '47999', '56' and the dashboard groups '200' and '201', so a
 * lookup by id can give undefined. Id '49' has its settings among the access screens instead.
 */
import { calls } from './calls.ts';
import type { Operator } from './operator.ts';

/**
 * Shared wording for a list with nothing to show, spread into functionalities '10', '31' and '18',
 * so an edit here changes all three. The level differs: '10' and '31' take it inside textos, while
 * '18' takes it directly in parametros, and moving it would change the path under which the texts
 * are read. In '10' and '31' it comes last, so a tituloErro or textoErro written above it in the
 * same object would be overwritten; put special wording after the spread. Functionalities such as
 * '20' and '50' write their own texts under the same two keys.
 */
const nothingFound = {
  tituloErro: 'Nada por aqui',
  textoErro: 'Quando houver novidades, elas aparecem nesta tela.',
};

/**
 * Payments, refunds, statements and declarations. In '10', idTemplateSolicitacao '701' and
 * idTipoOcorrencia '31' repeat the ids of the refund recipe in the templates data; nothing checks
 * that they match, so edit both places. That '31' is a subject id and has nothing to do with the
 * functionality keyed '31' further down. In '14' a switch such as visualizarBoletoEmPdf, its
 * button label and its route are separate keys, so turning a feature on means looking at all
 * three. Keys are plain data names: labelTotilizador keeps its spelling in both '11' and '55',
 * because a corrected spelling would be a different key. The period of '55' runs from 24 months
 * back to 0 months ahead.
 */
const money: Operator['funcionalidades'] = {
  // Boletos
  '14': {
    rotas: calls('kxHub', {
      lista: '/boletos/lista',
      detalhe: '/boletos/detalhe',
      gerarBoleto: '/boletos/gerar',
      boletoPdf: '/boletos/pdf',
      comprovantePagamentoPdf: '/boletos/comprovante',
      resumoCobranca: '/boletos/resumo',
      resumoCobrancaPdf: '/boletos/resumo/pdf',
    }),
    parametros: {
      quantidadeItensLista: 3,
      exibicaoVencimento: 1,
      exibicaoValor: 1,
      visualizarBoletoEmPdf: true,
      labelDoBotaoBoletoEmPdf: 'Ver boleto em PDF',
      visualizarComprovantePagamento: true,
      labelDoBotaoComprovantePagamento: 'Comprovante de pagamento',
      visualizarResumoCobranca: true,
      labelDoBotaoResumoCobranca: 'O que está sendo cobrado',
      visualizarResumoCobrancaPdf: true,
      solicitaGeracaoDeBoleto: true,
      textos: { tituloVazio: 'Nenhum boleto', textoVazio: 'Você não tem boletos nos últimos 12 meses.' },
    },
  },
  // Coparticipação
  '11': {
    rotas: calls('kxHub', { extrato: '/coparticipacao/extrato', extratoPdf: '/coparticipacao/extrato/pdf' }),
    parametros: {
      tipoAgrupamentoRegistros: 1,
      visualizaDetalheGrupoFamiliar: true,
      maxFatiasGrafico: 5,
      valorMinimo: 5,
      exibeExtratoPDF: true,
      permiteNavegarProximosPeriodos: false,
      visualizarTotalServico: true,
      visualizarValorPorGrupoServico: true,
      visualizarValorPorItemServico: true,
      labelTotilizador: 'Total do mês',
    },
  },
  // Reembolso
  '10': {
    rotas: calls('kxHub', { lista: '/reembolsos/lista', detalhe: '/reembolsos/detalhe' }),
    parametros: {
      rangeDataListaReembolso: 6,
      permiteNovoReembolso: true,
      idTemplateSolicitacao: '701',
      idTipoOcorrencia: '31',
      quantidadeItensLista: 3,
      exibeFiltroPeriodo: true,
      textos: {
        paginaVaziaTitulo: 'Nenhum reembolso',
        paginaVaziaTexto: 'Pagou uma consulta fora da rede? Peça o reembolso por aqui.',
        labelBotaoNovoReembolso: 'Pedir reembolso',
        textoVazioSolicitacaoContrato: 'Nenhum reembolso neste contrato.',
        ...nothingFound,
      },
    },
  },
  // Declarações
  '20': {
    rotas: calls('kxHub', { lista: '/declaracoes/lista', detalhe: '/declaracoes/detalhe' }),
    parametros: {
      tituloErro: 'Nenhuma declaração',
      textoErro: 'As declarações do seu plano aparecem aqui a partir de fevereiro.',
      detalheDeclaracaoTituloNavegacao: 'Declaração',
    },
  },
  // Extrato de utilização
  '55': {
    rotas: calls('kxHub', { extrato: '/utilizacao/extrato', extratoPdf: '/utilizacao/extrato/pdf' }),
    parametros: {
      tipoAgrupamentoRegistros: 2,
      visualizarValorPorItem: true,
      visualizarValorPorGrupo: true,
      visualizarTotalgeral: true,
      labelTotilizador: 'Total do período',
      exibeExtratoPDF: true,
      maxMesesFuturo: 0,
      maxMesesPassado: 24,
      textos: { textoLoadingCalendario: 'Abrindo o calendário...' },
    },
  },
};

/**
 * Authorisations, the second copy of the card, and a wellness programme. Routes are optional in an
 * entry: '50' has parameters alone, so code that walks these records must allow for a missing
 * rotas. The idTipoOcorrencia values '32' and '33' continue from the refund's '31' and keep the
 * kinds of request apart, so a new kind needs a value of its own. The terms id '1202' in '9012' is
 * the one that the refund recipe's terms step uses, and '53' and '61' in the next record point to
 * it too; changing the id means changing each of these places. AberturaWebviewMobile starts with a
 * capital, and property names are case-sensitive.
 */
const requests: Operator['funcionalidades'] = {
  // Autorizações
  '31': {
    rotas: calls('kxHub', {
      listaExtratos: '/autorizacoes/lista',
      detalheExtrato: '/autorizacoes/detalhe',
      listaAnexos: '/autorizacoes/anexos',
      detalheAnexo: '/autorizacoes/anexo',
      extratoPdf: '/autorizacoes/pdf',
    }),
    parametros: {
      periodoBuscaMeses: 6,
      permiteNovaSolicitacao: false,
      quantidadeItensLista: 3,
      exibeFiltroPeriodo: true,
      ativaTabAnexos: true,
      exibeAutorizacaoPDF: true,
      textos: {
        paginaVaziaTitulo: 'Nenhuma autorização',
        paginaVaziaTexto: 'Os pedidos do seu médico aparecem aqui assim que chegam.',
        textoVazioSolicitacaoContrato: 'Nenhuma autorização neste contrato.',
        tituloTelaDetalhe: 'Autorização',
        tituloTabDadosPedido: 'Pedido',
        tituloTabAnexos: 'Anexos',
        textoBotaoAutorizacaoPDF: 'Baixar a guia',
        textoRodapeTelaDetalhe: 'A autorização não garante vaga: marque com o prestador.',
        tituloVazioTabAnexos: 'Nenhum anexo',
        textoVazioTabAnexos: 'Este pedido veio sem documentos.',
        tituloTelaExportarAutorizacao: 'Guia de autorização',
        ...nothingFound,
      },
    },
  },
  // Segunda via do cartão
  '50': {
    parametros: {
      quantidadeItensLista: 3,
      idTipoOcorrencia: '32',
      textos: {
        tituloTelaDetalheSolicitacao: 'Segunda via do cartão',
        tituloErro: 'Nenhum pedido',
        textoErro: 'Perdeu seu cartão? A carteirinha do aplicativo vale em toda a rede.',
      },
    },
  },
  // Programa Marés
  '9012': {
    parametros: {
      AberturaWebviewMobile: 1,
      idTipoOcorrencia: '33',
      exibeHeader: true,
      exibeBotaoVoltar: true,
      idTermoDeUso: '1202',
      textos: { tituloTermoDeUso: 'Termos do Programa Marés' },
    },
    rotas: calls('kxHub', { gerarOcorrencia: '/ocorrencias/nova' }),
  },
};

/**
 * The card, the provider network, medicines, appointments, video care and care programmes. Route
 * names are scoped to their functionality: listaEspecialidades leads to '/rede/especialidades' in
 * '4' but to '/consultas/especialidades' in '53', so a route has to be looked up through its id.
 * Check the unit in a key's name before changing a number: in '53',
 * tempoPermitirConfirmarPresencaMinutos is 2880 minutes, or 48 hours, and the tolerance beside it
 * is 15 minutes, while '61' counts its periods in days. The card's corFundoTelaCartao repeats the
 * operator's main colour as a literal, so it follows neither an edit to the colours nor the
 * cooperados scheme, whose main colour is '#17517E'.
 */
const care: Operator['funcionalidades'] = {
  // Carteirinha
  '3': {
    parametros: {
      corFundoTelaCartao: '#0B7A75',
      exibeQRCodeCartaoRavinel: true,
      exibeCompartilhar: true,
      utilizaToken: true,
      tokenAlgoritmo: 'sha1',
      tokenPeriodo: 60,
      tokenDigitos: 6,
      tipoEncondingSeed: 'hex',
      urlNTPServer: 'hora.example',
      tempoLogTokenCartao: 30,
      textos: {
        textoAtendimentoVerso: 'Emergência: 192. Central Zelumar: (48) 90000-0410, todos os dias.',
        tituloErroDadosIncompletos: 'Faltam dados para a carteirinha',
        textoErroDadosIncompletos: 'Fale com a gente para completar o seu cadastro.',
        tituloErroCartaoNaoCadastrado: 'Carteirinha ainda não disponível',
        textoErroCartaoNaoCadastrado: 'Ela fica pronta em até 2 dias úteis depois da adesão.',
        labelBotaoErroCartaoNaoCadastrado: 'Entendi',
        tituloErroCarregamento: 'Não conseguimos abrir a carteirinha',
        textoErroCarregamento: 'Confira sua conexão e tente de novo.',
        labelBotaoErroCarregamento: 'Tentar de novo',
        tituloCarenciaVazia: 'Sem carências',
        mensagemCarenciaVazia: 'Você pode usar todos os serviços do seu plano.',
      },
    },
  },
  // Rede credenciada
  '4': {
    rotas: calls('kxHub', {
      listaPlanos: '/rede/planos',
      listaEstados: '/rede/estados',
      listaCidades: '/rede/cidades',
      listaBairros: '/rede/bairros',
      tipoPrestador: '/rede/tipos',
      listaEspecialidades: '/rede/especialidades',
      listaSubespecialidades: '/rede/subespecialidades',
      buscaRede: '/rede/busca',
      listaSecoes: '/rede/secoes',
      detalhePrestador: '/rede/prestador',
      detalhePrestadorEspecialidades: '/rede/prestador/especialidades',
      detalhePrestadorHorariosAtendimento: '/rede/prestador/horarios',
      detalhePrestadorPlanos: '/rede/prestador/planos',
      detalhePrestadorCorpoClinico: '/rede/prestador/equipe',
      listaAcreditacoes: '/rede/acreditacoes',
    }),
    parametros: {
      raioBuscaKm: 50,
      quantidadeItensHistorico: 10,
      especialidadeObrigatorio: false,
      tipoPrestadorObrigatorio: true,
      formatacaoTexto: 2,
      exibeOpcaoTodosCampoSelecaoEspecialidade: true,
      visualizarLigar: true,
      visualizarSalvar: true,
      visualizarRotas: true,
      visualizarHorarioAtendimento: true,
      visualizarEquipeMedica: true,
      visualizarPlanosAtendidos: true,
      visualizarEspecialidades: true,
      visualizarMaisDetalhes: true,
      textos: {
        labelTipoPesquisaEspecialidade: 'Especialidade',
        labelTipoPesquisaNome: 'Nome',
        labelBotaoSelecaoPlano: 'Plano',
        labelBotaoSelecaoRegiao: 'Onde',
        labelBotaoSelecaoTipoPrestador: 'Tipo de atendimento',
        labelBotaoSelecaoEspecialidade: 'Especialidade',
        labelBotaoPesquisar: 'Buscar',
        labelGrupoMeusPlanos: 'Meus planos',
        labelGrupoOutrosPlanos: 'Outros planos',
        tituloDetalhePrestador: 'Detalhes',
        labelBotaoLigar: 'Ligar',
        labelBotaoSalvarFavorito: 'Salvar',
        labelBotaoFavoritoSalvo: 'Salvo',
        labelBotaoRotas: 'Como chegar',
        labelBotaoHorarioAtendimento: 'Horários',
        labelBotaoEquipeMedica: 'Equipe',
        labelBotaoPlanosAtendidos: 'Planos atendidos',
        labelBotaoEspecialidades: 'Especialidades',
        labelBotaoMaisDetalhes: 'Mais informações',
      },
    },
  },
  // Farmácias e descontos
  '5': {
    rotas: calls('kxHub', {
      listaPlanos: '/medicamentos/planos',
      listaMedicamentos: '/medicamentos/lista',
      detalheMedicamento: '/medicamentos/detalhe',
    }),
    parametros: {
      quantidadeItensHistorico: 10,
      dashboard: { nome: 'Farmácias e descontos' },
      textos: {
        textoBotaoBuscaMedicamento: 'Buscar medicamento',
        tituloTelaSelecaoPlano: 'Escolha o plano',
        tituloVazioSelecaoPlano: 'Nenhum plano com desconto',
        textoVazioSelecaoPlano: 'Seu plano ainda não tem farmácias parceiras.',
        tituloVazioListaMedicamentos: 'Nenhum medicamento',
        textoVazioListaMedicamentos: 'Confira o nome do princípio ativo.',
      },
    },
  },
  // Minhas consultas
  '53': {
    rotas: calls('kxHub', {
      listaConsultas: '/consultas/lista',
      detalheConsulta: '/consultas/detalhe',
      confirmarConsulta: '/consultas/confirmar',
      cancelarConsulta: '/consultas/cancelar',
      listaLocaisAtendimento: '/consultas/locais',
      listaEspecialidades: '/consultas/especialidades',
      listaEspecialidadesPA: '/consultas/pronto-atendimento/especialidades',
      listaAgendasProfissionais: '/consultas/horarios',
      gravarConsulta: '/consultas/marcar',
      gravarConsultaPA: '/consultas/pronto-atendimento/entrar',
      permissoesBeneficiarios: '/consultas/pacientes',
      alteraResponsavelAtendimento: '/consultas/responsavel',
    }),
    parametros: {
      rangeDataListaConsultas: 6,
      quantidadeItensLista: 3,
      ativaAgendamentoConsultaPresencial: true,
      ativaAgendamentoTeleconsulta: true,
      ativaFaleComMedico: true,
      tempoPermitirConfirmarPresencaMinutos: 2880,
      tempoToleranciaConfirmarPresencaMinutos: 15,
      tempoPermitirExibicaoBotaoTeleconsulta: 30,
      tempoExibicaoEntrarTeleconsulta: 60,
      minutoExibicaotextoDetalheTeleconsultaBreve: 60,
      permiteAlterarResponsavelAtendimento: true,
      idTermoUsoConsultaVideo: '1202',
      idTermoUsoProntoAtendimento: '1202',
      ordemLocalEspecialidades: 1,
      ativaBuscaProfissionais: true,
      maxDiasVerMais: 7,
      textos: {
        tituloErro: 'Nenhuma consulta',
        textoErro: 'Marque sua próxima consulta por aqui.',
        textoVazioNenhumaConsultaHoje: 'Nada marcado para hoje.',
        textoVazioProximasConsultas: 'Nenhuma consulta marcada.',
        tituloTelaNovaConsulta: 'Como você quer ser atendido?',
        tituloBoxAgendarConsulta: 'Marcar consulta',
        subtituloBoxAgendarConsulta: 'Na clínica ou por vídeo, no dia que for melhor.',
        tituloBoxProntoAtendimento: 'Pronto atendimento',
        subtituloBoxProntoAtendimento: 'Fale por vídeo com um médico agora.',
        textoBotaoProntoAtendimento: 'Entrar na fila',
        tituloSelecaoPaciente: 'Para quem é a consulta?',
      },
    },
  },
  // Pronto atendimento por vídeo
  '60': {
    rotas: calls('kxHub', { obtemLinkMagico: '/pronto-atendimento/link' }),
    parametros: { exibeHeader: true, exibeBotaoVoltar: true },
  },
  // Cuidado contínuo
  '61': {
    rotas: calls('kxHub', {
      programasInscrito: '/programas/inscrito',
      inscricao: '/programas/inscricao',
      listaAtividades: '/programas/atividades',
      detalheAtividade: '/programas/atividade',
      realizarAtividade: '/programas/atividade/realizar',
      profissionaisResponsaveis: '/programas/equipe',
      listaCursos: '/programas/cursos',
      listaAnexos: '/programas/anexos',
    }),
    parametros: {
      exibeSelecaoBeneficiario: true,
      idTermoUsoAdesao: '1202',
      periodoEmDiasBuscaPassado: 90,
      periodoEmDiasBuscaFuturo: 180,
      quantidadeRespostasEvolucao: 10,
      textos: {
        tituloSelecaoBeneficiario: 'Para quem é o cuidado?',
        labelBotaoRegistrarDados: 'Registrar medida',
        labelBotaoEquipeSaude: 'Minha equipe',
        tituloTabAtividades: 'Atividades',
        tituloTabEvolucao: 'Evolução',
        tituloTabCursos: 'Cursos',
        tituloTabLinhaCuidado: 'Linhas de cuidado',
        tituloTabAnexos: 'Anexos',
      },
    },
  },
};

/**
 * News, notices, contacts, publications and the profile. The group name passed to calls matters
 * most here, because '/lista' is the path of 'inbox', 'contatos' and 'cmsPublicacao' alike and the
 * group alone tells them apart. The news id is the string '0', which is truthy in JavaScript,
 * whereas the number 0 is falsy; converting ids to numbers would make a plain truth test skip the
 * news. Empty-state texts sit at different levels: '0' has tituloVazio inside textos, while '1'
 * and '8' have tituloErro directly in parametros. The profile, '47888', has texts but no routes.
 */
const reading: Operator['funcionalidades'] = {
  // Notícias
  '0': {
    rotas: calls('cms', { lista: '/noticias/lista', detalhe: '/noticias/detalhe' }),
    parametros: {
      numItemLista: 10,
      postTipoId: 1,
      textos: {
        tituloDestaque: 'Em destaque',
        tituloVazio: 'Nenhuma notícia',
        textoVazio: 'Volte em breve: publicamos toda semana.',
      },
    },
  },
  // Avisos
  '1': {
    rotas: calls('inbox', { lista: '/lista', pushLido: '/status' }),
    parametros: { tituloErro: 'Nenhum aviso', textoErro: 'Quando tivermos algo para contar, avisamos aqui.' },
  },
  // Contatos
  '8': {
    rotas: calls('contatos', { lista: '/lista' }),
    parametros: {
      subtituloTelaInicial: 'Escolha como quer falar com a gente.',
      tituloAtendentePrioritario: 'Quem cuida de você',
      tituloErro: 'Nenhum contato',
      textoErro: 'Tente de novo em alguns minutos.',
    },
  },
  // Manuais e revistas
  '18': {
    rotas: calls('cmsPublicacao', { lista: '/lista', detalhe: '/detalhe' }),
    parametros: { quantidadeItensLista: 4, ...nothingFound },
  },
  // Perfil
  '47888': {
    parametros: {
      labelBotaoLogar: 'Entrar',
      tituloVisitante: 'Olá, visitante',
      textoVisitante: 'Entre para ver sua carteirinha, suas consultas e seus boletos.',
      textos: { tituloTelaCentralSeguranca: 'Segurança' },
    },
  },
};

/**
 * Merges the four records by id. No id occurs in two of them at present; if one did, the later
 * record would replace the whole entry, routes and parameters together, without a compile error.
 * The merge is shallow, so the entries are the same objects as in the records above. The order of
 * the spreads does not set a display order either: JavaScript lists integer-like keys in ascending
 * order, so enumeration gives '0', '1', '3', '4', '5', '8', '10' and so on, even though '14' is
 * written first. The order on screen has to come from the menu arrays.
 */
export const functionalitiesZelumar: Operator['funcionalidades'] = { ...money, ...requests, ...care, ...reading };
