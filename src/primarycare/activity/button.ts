import type { TextoAPS, TextosAPS } from '../configKeys';
import { enumClassificacaoAtendimento as classificacao, IsRegistrationInCourse, isFisishedActivity } from '../rules';
import type { AtividadeDetalhe } from './types';

export interface ActivityButton {
  label?: string;
  disabled: boolean;
}

const labels = new Map<unknown, TextoAPS>([
  [classificacao.CONVITE, 'textoBotaoDetalheAtividadeConvite'],
  [classificacao.MONITORAMENTO, 'textoBotaoDetalheAtividadeMonitoramento'],
  [classificacao.VISITA_PRESENCIAL, 'textoBotaoDetalheAtividadeVisitaPresencial'],
  [classificacao.PESQUISA_DE_SATISFACAO, 'textoBotaoDetalheAtividadePesquisaSatisfacao'],
  [classificacao.AGENDAMENTO, 'textoBotaoDetalheAtividadeAgendamento'],
  [classificacao.ANALISE_DA_FICHA_DO_PARTICIPANTE, 'textoBotaoDetalheAtividadeAnaliseFichaParticipante'],
  [classificacao.ATENDIMENTO_PARA_ATIVIDADES_EDUCACIONAIS, 'textoBotaoDetalheAtividadesEducacionais'],
]);

export const getClassificacao = ({ tipoAtendimento }: AtividadeDetalhe) =>
  tipoAtendimento?.classificacaoTipoAtendimento?.codigo;

/** The course, if the activity is to enrol in one. */
export const getCurso = (atividade: AtividadeDetalhe) =>
  getClassificacao(atividade) === classificacao.ATENDIMENTO_PARA_ATIVIDADES_EDUCACIONAIS &&
  IsRegistrationInCourse(atividade)
    ? atividade.tipoAtividade?.curso
    : undefined;

const isFinished = ({ situacao }: AtividadeDetalhe) => isFisishedActivity(situacao?.codigo);
const lacksForm = ({ tipoAtividade }: AtividadeDetalhe) => !tipoAtividade?.idformulario;

/** The button of an activity; undefined if the member has nothing to do. A button without a label is never disabled. */
export function activityButton(atividade: AtividadeDetalhe, textos: TextosAPS): ActivityButton | undefined {
  const codigo = getClassificacao(atividade);
  if (codigo === classificacao.LIGACAO_DE_ACOMPANHAMENTO || codigo === classificacao.OUTROS) return undefined;
  const texto = labels.get(codigo);
  const label = getCurso(atividade) ? 'INSCREVER EM CURSO' : texto && textos[texto];
  if (!label) return { disabled: false };
  const isReview = codigo === classificacao.ANALISE_DA_FICHA_DO_PARTICIPANTE;
  return { label, disabled: isFinished(atividade) || (isReview && lacksForm(atividade)) };
}

export function educationalButton(atividade: AtividadeDetalhe): ActivityButton {
  const codigo = getClassificacao(atividade);
  if (codigo === classificacao.OUTROS)
    return { label: 'CONCLUIR ATIVIDADE', disabled: isFinished(atividade) || lacksForm(atividade) };
  return { disabled: isFinished(atividade) || codigo === classificacao.ANALISE_DA_FICHA_DO_PARTICIPANTE };
}
