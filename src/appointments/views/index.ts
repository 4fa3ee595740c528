// The parts of an appointment's page. They take plain inputs, so that any kind of appointment can be drawn with them.

export { ActionItem, ActionRow } from './ActionItem';
export { Box, Line } from './Box';
export { BoxConsultaPresencial } from './BoxConsultaPresencial';
export { BoxInfoDoctor } from './BoxInfoDoctor';
export { BoxMotivoCancelamento } from './BoxMotivoCancelamento';
export { CircleName } from './CircleName';
export { useContatos } from './Contatos';
export { BoxContatosPaciente, BoxPaciente } from './paciente';
export { SelectCalendarModal } from './SelectCalendarModal';
export { pickTextoTeleconsulta, TeleconsultaActions, TeleconsultaSummary } from './teleconsulta';
