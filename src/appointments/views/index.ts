// The parts of an appointment's page. They take plain inputs, so that any kind of appointment can be drawn with them.

export { ActionItem, ActionRow } from './ActionItem';
export { BlocksSkeleton } from './BlocksSkeleton';
export { Box, Line } from './Box';
export { BoxConsultaPresencial } from './BoxConsultaPresencial';
export { BoxInfoDoctor, SmallPhoto } from './BoxInfoDoctor';
export { CircleName } from './CircleName';
export { BoxContatosPaciente, BoxPaciente } from './paciente';
export { PlaceList } from './places/PlaceList';
export { SelectCalendarModal } from './SelectCalendarModal';
export { BoxMotivoCancelamento, pickTextoTeleconsulta, TeleconsultaActions, TeleconsultaSummary } from './teleconsulta';
export { DayStrip, type ScrollCallendarProps } from './times/DayStrip';
export { MonthChooser, type OfferedDays, toOfferedDays } from './times/MonthChooser';
export { groupByPeriod } from './times/Periods';
export { ProfessionalDetail } from './times/ProfessionalDetail';
export { ProfessionalList } from './times/ProfessionalList';
