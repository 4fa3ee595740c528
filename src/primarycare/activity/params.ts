// The parameters of the screens that an activity leads to.

import type { AtividadeDetalhe } from './types';

export const toAtendimentoParams = (atividade: AtividadeDetalhe) => ({
  idAtividade: atividade.codigoAtividade,
  idAtendimento: atividade.codigoAtendimento,
  idTipoAtendimento: atividade.tipoAtendimento?.codigo,
});

export const toFormularioParams = (atividade: AtividadeDetalhe) => ({
  ...toAtendimentoParams(atividade),
  idFormulario: atividade.tipoAtividade?.idformulario,
  idQuestionario: atividade.tipoAtividade?.modeloDocumento?.codigo,
});

export const toAgendaParams = (atividade: AtividadeDetalhe) => ({
  agenda: atividade.agenda,
  status: atividade.situacao,
  idAtividade: atividade.codigoAtividade,
  idAtendimento: atividade.codigoAtendimento,
});
