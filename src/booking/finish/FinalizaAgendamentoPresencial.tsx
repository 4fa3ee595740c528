import { useExits } from './exits';
import { FinishScreen } from './FinishScreen';

export const FinalizaAgendamentoPresencial = () => <FinishScreen {...useExits()} />;
