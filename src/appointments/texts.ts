import { textsOver } from '../core/config/texts';

/** What members read of appointments and their booking where the operator hasn't written a text. */
export const layTexts = textsOver({
  tituloTelaNovaConsulta: 'Como você quer ser atendido?',
  tituloBoxAgendarConsulta: 'Agendar consulta',
  tituloBoxProntoAtendimento: 'Pronto atendimento',
  textoBotaoProntoAtendimento: 'Falar com um médico',
  tituloVazioTabHistorico: 'Nenhum registro',
  textoVazioTabHistorico: 'As anotações desta consulta aparecem aqui.',
  tituloVazioTabAnexos: 'Nenhum anexo',
  textoVazioTabAnexos: 'Os documentos desta consulta aparecem aqui.',

  tituloSelecaoPaciente: 'Para quem é a consulta?',
  textoTelaTipoServico: 'De que tipo de atendimento você precisa?',
  textoBotaoSelecaoEspecialidade: 'Especialidade',
  textoBotaoSelecaoProfissional: 'Profissional',
  textoRecomendacao: 'Chegue alguns minutos antes, com um documento com foto.',
  labelBotaoConcluir: 'CONCLUIR',
  labelBotaoNovoAgendamento: 'NOVO AGENDAMENTO',

  tituloIntroducaoSelecaoResponsavel: 'Consulta agendada',
  textoIntroducaoSelecaoResponsavel: 'Agora escolha quem vai atender a chamada de vídeo.',
  tituloInfomativoSelecaoResponsavel: 'Quem vai atender a chamada?',
  tituloResponsavelAtendimentoConfirmadoTeleconsulta: 'Responsável confirmado',
  textoAvisoResponsavelAtendimentoConfirmadoTeleconsulta:
    'Para receber a chamada, essa pessoa precisa instalar o aplicativo e ativar as notificações.',
  tituloSucessoAlterarResponsavelAtendimento: 'Responsável alterado',
  textoSucessoAlterarResponsavelAtendimento: 'Quem você escolheu vai atender a chamada desta consulta.',

  textoInfoListagemPendencias: 'precisa resolver as pendências abaixo para receber a chamada.',
  tituloBoxPendenciaInstalarApp: 'Instalar o aplicativo',
  tituloBoxPendenciaAtivarNotificacoes: 'Ativar as notificações',
  tituloBoxPendenciaAtivarMicrofoneCamera: 'Permitir câmera e microfone',
  tituloBoxDetalhePendencia: 'Avise o responsável',
  textoBoxDetalhePendencia: ' precisa fazer isso no próprio celular.',
});
