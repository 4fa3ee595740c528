import type { StackScreenProps } from '../core/navigation/routes';
import { SuccessPage } from '../ui/feedback/SuccessPage';
import type { ConsultasRoutes } from './routes';
import { successTitles } from './useAttendance';

/** Tells that an appointment is confirmed, or cancelled: the route's name says which. */
export function Sucesso({ route }: StackScreenProps<ConsultasRoutes, keyof typeof successTitles>) {
  return <SuccessPage titulo={successTitles[route.name]} mensagem={route.params?.mensagem} />;
}
