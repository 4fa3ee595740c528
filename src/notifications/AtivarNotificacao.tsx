import { getTokenUsuarioLogado } from '../core/member/slice';
import { useStackNavigation } from '../core/navigation/routes';
import { setPushNotificationAuthorizationStatus } from '../core/push/slice';
import { useDispatch, useSelector } from '../core/store';
import { NotificationPermission } from '../platform/notifications';
import { Button } from '../ui/button';
import { PanelPage } from '../ui/feedback';
import { useSingleRun } from '../ui/hooks';
import { requestPermissionPushNotification } from './pushPermission';

/** Invites the member to allow notifications. */
export function AtivarNotificacao() {
  const navigation = useStackNavigation();
  const dispatch = useDispatch();
  const logged = Boolean(useSelector(getTokenUsuarioLogado));

  const irParaDashboard = () => navigation.replace(logged ? 'TabInicial' : 'TabInicialVisitante');
  const { run: requestPermission } = useSingleRun(() => requestPermissionPushNotification(irParaDashboard));
  const negarEnvioPushNotification = () => {
    if (logged) dispatch(setPushNotificationAuthorizationStatus(NotificationPermission.denied));
    irParaDashboard();
  };

  return (
    <PanelPage
      symbol="notifications_active"
      title="E então, vamos ativar as notificações?"
      text="As notificações que enviamos são muito importantes e recomendamos mantê-las ativadas. Enviaremos somente o essencial."
    >
      <Button size="grande" onPress={requestPermission}>
        Ativar notificações
      </Button>
      <Button size="grande" variant="link" onPress={negarEnvioPushNotification}>
        Agora não
      </Button>
    </PanelPage>
  );
}
