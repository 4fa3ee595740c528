import { type DadosNovaConsulta, enumIDTipoConsulta, type PessoaAgendamento } from '../../appointments';

export const isInPerson = ({ tipoAgenda }: DadosNovaConsulta) =>
  tipoAgenda.id === enumIDTipoConsulta['Consulta presencial'];

const toPerson = ({ nome, chaveUnica, numeroContrato, integracao }: PessoaAgendamento) => ({
  nome,
  chaveUnica,
  numeroContrato,
  integracao,
});

export const toRequest = (consulta: DadosNovaConsulta) => ({
  tipoAgenda: consulta.tipoAgenda.id,
  paciente: toPerson(consulta.paciente),
  responsavelAtendimento: toPerson(consulta.responsavelAtendimento),
  dadosContato: { ...consulta.dadosContato },
  idEspecialidade: consulta.especialidade.id,
  idServico: consulta.especialidade.servico.idServico,
  idLocal: isInPerson(consulta) ? consulta.local.id : null,
  idProfissional: consulta.profissional.id,
  idAgenda: consulta.agenda.idAgenda,
  dataHora: consulta.agenda.dataHora,
});

export const isTeleconsultaForAnother = ({ tipoAgenda, paciente }: DadosNovaConsulta, member?: string) =>
  tipoAgenda.id === enumIDTipoConsulta.Teleconsulta && paciente.chaveUnica !== member;
