import { useExits } from './exits';
import { FinishScreen } from './FinishScreen';

export const FinalizaAgendamentoTeleconsulta = () => <FinishScreen teleconsulta {...useExits()} />;
