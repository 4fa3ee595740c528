import { RequestMeetingPermissionScreen } from '../../calls/permissions';
import { useSelector } from '../../core/store';
import { getTextos } from '../config';

export function RequestPermissions() {
  return <RequestMeetingPermissionScreen textos={useSelector(getTextos)} nextRoute="ValidarDados" />;
}
