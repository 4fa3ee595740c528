// The parameters of the screens that an activity leads to.

import type { APSRoutes } from '../routes';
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

/** What the parameters of an appointment's screen say about its activity. */
export const fromAgendaParams = (given: APSRoutes['DetalheAgenda']): AtividadeDetalhe => ({
  codigoAtividade: given.idAtividade ?? '',
  codigoAtendimento: given.idAtendimento,
  situacao: given.status,
  agenda: given.agenda,
});
