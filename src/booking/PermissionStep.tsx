import { getTextos } from '../appointments';
import { RequestMeetingPermissionScreen } from '../calls/permissions';
import { useSelector } from '../core/store';

export function PermissionStep() {
  return <RequestMeetingPermissionScreen textos={useSelector(getTextos)} nextRoute="SelecaoPaciente" />;
}
