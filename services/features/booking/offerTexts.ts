/** The texts of the steps that choose a specialty, a place and a time. */
export const zelumarOfferTexts = {
  textoPesquisaEspecialidade: 'Qual especialidade você procura?',
  tituloEspecialidadeNaoEncontratada: 'Especialidade não encontrada',
  mensagemEspecialidadeNaoEncontratada: 'Confira o que você digitou ou fale com a nossa central.',
  textoBotaoSelecaoEspecialidade: 'Especialidade',
  textoBotaoSelecaoProfissional: 'Profissional',
  tituloTelaTipoServico: 'Selecionar serviço',
  textoTelaTipoServico: 'De que tipo de atendimento você precisa?',
  tituloTelaSelecionarLocalAtendimento: 'Onde você quer ser atendido?',
  tituloCardLocalIndefinido: 'Qualquer local',
  descricaoCardLocalIndefinido: 'Veja os horários de todas as unidades e escolha o melhor para você.',
  tituloVazioLocalAtendimento: 'Nenhum local disponível',
  textoVazioLocalAtendimento: 'Ainda não há unidades para esta especialidade.',
  tituloVazioHorarios: 'Nenhum horário livre',
  textoVazioHorarios: 'Tente outro dia ou mude a sua busca.',
};

export const brisalvaOfferTexts = {
  textoTipoProfissional: 'Especialista',
  textoPesquisaEspecialidade: 'Do que vamos cuidar?',
  tituloEspecialidadeNaoEncontratada: 'Não achamos essa especialidade',
  mensagemEspecialidadeNaoEncontratada: 'Tente outro nome ou outra unidade.',
  tituloTelaTipoServico: 'Tipo de atendimento',
  textoTelaTipoServico: 'Como será a consulta?',
  tituloTelaSelecionarLocalAtendimento: 'Qual unidade fica melhor para você?',
  tituloVazioLocalAtendimento: 'Nenhuma unidade por aqui',
  textoVazioLocalAtendimento: 'Fale com a gente e encontramos um lugar para você.',
  tituloTelaDetalheProfissional: 'Agenda do especialista',
  tituloVazioHorarios: 'Agenda cheia',
  textoVazioHorarios: 'Que tal olhar outro dia?',
};
