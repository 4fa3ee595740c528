import { useNestedExits } from './exits';
import { FinishScreen } from './FinishScreen';

export const FinalizaConsulta = () => <FinishScreen {...useNestedExits()} />;
export const FinalizaConsultaVideo = () => <FinishScreen teleconsulta {...useNestedExits()} />;
