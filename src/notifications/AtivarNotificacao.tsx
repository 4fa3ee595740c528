import { StyleSheet } from 'react-native';
import { getTokenUsuarioLogado } from '../core/member/slice';
import { useReplace } from '../core/navigation/useReplace';
import { setPushNotificationAuthorizationStatus } from '../core/push/slice';
import { useDispatch, useSelector } from '../core/store';
import { NotificationPermission } from '../platform/notifications';
import { Button } from '../ui/button';
import { PanelPage } from '../ui/feedback';
import { useSingleRun } from '../ui/hooks';
import { useStyles } from '../ui/theme';
import { requestPermissionPushNotification } from './pushPermission';

interface AtivarNotificacaoProps {
  /** Shown in the inbox instead of the messages. There, its buttons open no other screen. */
  inbox?: boolean;
  /** The inbox's title. */
  title?: string;
}

/** Invites the member to allow notifications. */
export function AtivarNotificacao({ inbox, title }: AtivarNotificacaoProps) {
  const styles = useStyles(getStyles);
  const replace = useReplace();
  const dispatch = useDispatch();
  const logged = Boolean(useSelector(getTokenUsuarioLogado));

  const irParaDashboard = () => {
    if (!inbox) replace(logged ? 'TabInicial' : 'TabInicialVisitante');
  };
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
      tabTitle={inbox ? (title ?? '') : undefined}
    >
      <Button decides size="grande" onPress={requestPermission}>
        Ativar notificações
      </Button>
      {!inbox && (
        <Button decides size="grande" variant="secundario" style={styles.later} onPress={negarEnvioPushNotification}>
          Agora não
        </Button>
      )}
    </PanelPage>
  );
}

const getStyles = () => StyleSheet.create({ later: { backgroundColor: 'transparent' } });
