import { useReplace } from '../../core/navigation/useReplace';
import { getPushNotificationAuthorizationStatus } from '../../core/push/slice';
import { useDispatch, useSelector } from '../../core/store';
import { NotificationPermission } from '../../platform/notifications';
import { AtivarBiometria } from './AtivarBiometria';
import { setConviteUsobiometria } from './slice';
import { useActivation } from './useActivation';

/** Invites the member to biometrics after a login by password. */
export function ConviteAtiverBiometria() {
  const replace = useReplace();
  const dispatch = useDispatch();
  const permission = useSelector(getPushNotificationAuthorizationStatus);
  const nextScreen = permission < NotificationPermission.authorized ? 'AtivarNotificacao' : 'TabInicial';
  const { loading, ativarBiometria } = useActivation(() => replace('SucessoAtivarBiometria', { nextScreen }));

  const recusarBiometria = () => {
    dispatch(setConviteUsobiometria());
    replace(nextScreen);
  };
  return <AtivarBiometria loading={loading} active={ativarBiometria} refuse={recusarBiometria} />;
}
