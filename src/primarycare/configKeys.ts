// The names in an operator's configuration of the programme. An operator may leave out any of them.

import type { Numerico } from '../core/types';

export type RotaAPS =
  | 'programasInscrito'
  | 'inscricao'
  | 'listaAtividades'
  | 'indicadoresFavoritosUltimasRespostas'
  | 'listaIndicadoresFavoritos'
  | 'indicadoresResposta'
  | 'realizarAtividade'
  | 'detalheAtividade'
  | 'listaAnexos'
  | 'listaTiposDocumento'
  | 'detalheAnexo'
  | 'profissionaisResponsaveis'
  | 'listaTiposAtendimento'
  | 'locaisAtendimento'
  | 'profissionaisAgenda'
  | 'gravarConsulta'
  | 'cancelarConsulta'
  | 'listaCursos'
  | 'listaTurmas'
  | 'detalheTurma'
  | 'listaEncontros'
  | 'detalheEncontro'
  | 'inscricaoTurmaCurso';

export type TextoAPS =
  | 'tituloSelecaoBeneficiario'
  | 'textoBotaoInformativoInscricao'
  | 'textoBotaoFormularioAdesao'
  | 'tituloSucessoAdesao'
  | 'textoSucessoAdesao'
  | 'textoBotaoSucessoAdesao'
  | 'labelBotaoRegistrarDados'
  | 'labelBotaoEquipeSaude'
  | 'tituloTabAtividades'
  | 'tituloTabEvolucao'
  | 'tituloTabCursos'
  | 'tituloTabLinhaCuidado'
  | 'tituloTabAnexos'
  | 'tituloVazioEvolucao'
  | 'textoVazioEvolucao'
  | 'tituloVazioIndicador'
  | 'textoVazioIndicador'
  | 'tituloTelaListaAtividadesPrograma'
  | 'textoBotaoDetalheAtividadeConvite'
  | 'textoBotaoDetalheAtividadeMonitoramento'
  | 'textoBotaoDetalheAtividadeVisitaPresencial'
  | 'textoBotaoDetalheAtividadePesquisaSatisfacao'
  | 'textoBotaoDetalheAtividadeAgendamento'
  | 'textoBotaoDetalheAtividadeAnaliseFichaParticipante'
  | 'textoBotaoDetalheAtividadesEducacionais'
  | 'textoDetalheTeleconsultaBreve'
  | 'textoDetalheTeleconsultaAgora'
  | 'textoDetalheTeleconsultaFuturo'
  | 'tituloTelaTipoConsulta'
  | 'subtituloTelaTipoConsulta'
  | 'textoInformativoTelaTipoConsulta'
  | 'tituloTelaValidarDados'
  | 'subtituloTelaValidarDados'
  | 'textoBotaoTelaValidarDados'
  | 'tituloTelaPermissaoNotificacaoTelaCheia'
  | 'textoTelaPermissaoNotificacaoTelaCheia'
  | 'textoBotaoPermissaoNotificacaoTelaCheia'
  | 'tituloTelaSelecionarLocalAtendimento'
  | 'textoTipoProfissional'
  | 'tituloCardLocalIndefinido'
  | 'descricaoCardLocalIndefinido'
  | 'tituloVazioLocalAtendimento'
  | 'textoVazioLocalAtendimento'
  | 'tituloTelaDetalheProfissional'
  | 'tituloVazioHorarios'
  | 'textoVazioHorarios'
  | 'tituloTelaConfirmarConsulta'
  | 'subtituloTelaConfirmarConsulta'
  | 'textoBotaoTelaConfirmarConsulta'
  | 'tituloRecomendacaoTeleconsulta'
  | 'subtituloRecomendacaoTeleconsulta'
  | 'tituloRecomendacaoTeleconsultaPontualidade'
  | 'descricaoRecomendacaoTeleconsultaPontualidade'
  | 'tituloRecomendacaoTeleconsultaConexao'
  | 'descricaoRecomendacaoTeleconsultaConexao'
  | 'tituloRecomendacaoTeleconsultaIluminacao'
  | 'descricaoRecomendacaoTeleconsultaIluminacao'
  | 'tituloRecomendacaoTeleconsultaRuido'
  | 'descricaoRecomendacaoTeleconsultaRuido'
  | 'labelBotaoConcluir'
  | 'tituloTelaIndicadores'
  | 'tituloVazioListaIndicadores'
  | 'textoVazioListaIndicadores'
  | 'tituloTelaEquipeSaude'
  | 'subtituloTelaEquipeSaude'
  | 'tituloVazioEquipeSaude'
  | 'textoVazioEquipeSaude';

export type TextosAPS = Partial<Record<TextoAPS, string>>;

export interface ParametrosAPS {
  exibeSelecaoBeneficiario: boolean;
  idConteudoOrientacaoAdesao: string | number;
  idTermoUsoAdesao: string;
  idTipoAtendimento: string | number;
  idQuestionario: string | number;
  periodoEmDiasBuscaPassado: Numerico;
  periodoEmDiasBuscaFuturo: Numerico;
  exibeAtividadesCanceladas: boolean;
  quantidadeRespostasEvolucao: Numerico;
  exibeTelaSelecaoTipoAtendimento: boolean;
  tempoPermitirExibicaoBotaoTeleconsulta: Numerico;
  tempoExibicaoEntrarTeleconsulta: Numerico;
  minutoExibicaotextoDetalheTeleconsultaBreve: Numerico;
  exibeCardLocalIndefinido: boolean;
  exibeHorariosEquipeSaude: boolean;
  idFuncionalidadeChat: string;
  textoBotaoChatEquipeSaude: string;
  formularios: { idFormularioAdesao?: string; idFormValidarDados?: string };
  textos: TextosAPS;
}
