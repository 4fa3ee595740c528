import type { Talvez } from '../../core/types';
import type { Agenda } from '../types';
import type { CardSettings } from './offers';

export interface CardConsultaProps
  extends CardSettings,
    Omit<Agenda, 'paciente' | 'profissional' | 'especialidade' | 'numeroProtocolo'> {
  nomePaciente?: string;
  nomeProfissional?: string;
  nomeEspecialidade?: string;
  tipoServico?: Talvez<string>;
  /** Without it the card does not react to touch. */
  callback?: () => void;
  onPressConfirmarConsulta?: () => void;
  onPressCancelarConsulta?: () => void;
}

/** The inputs that a card takes from its appointment. */
export const toCardProps = (agenda: Agenda): CardConsultaProps => ({
  idAgenda: agenda.idAgenda,
  dataHora: agenda.dataHora,
  dataTermino: agenda.dataTermino,
  tipoAgenda: agenda.tipoAgenda,
  status: agenda.status,
  configuracoes: agenda.configuracoes,
  localAtendimento: agenda.localAtendimento,
  meeting: agenda.meeting,
  nomePaciente: agenda.paciente?.nome,
  nomeProfissional: agenda.profissional?.descricao,
  nomeEspecialidade: agenda.especialidade?.descricao,
  tipoServico: agenda.especialidade?.servico?.descricao,
});
