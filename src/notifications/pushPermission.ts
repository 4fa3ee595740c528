import { getPushNotificationAuthorizationStatus, setPushNotificationAuthorizationStatus } from '../core/push/slice';
import { store } from '../core/store';
import { links } from '../platform/links';
import { NotificationPermission, notifications } from '../platform/notifications';
import { systemAlert } from '../platform/systemAlert';
import { startRegistration } from './registration';

const { authorized } = NotificationPermission;

function remember(permission: NotificationPermission) {
  if (permission === getPushNotificationAuthorizationStatus(store.getState())) return;
  store.dispatch(setPushNotificationAuthorizationStatus(permission));
}

/** Reads the permission from the system and stores it. */
export async function checkPermissionPushNotification(): Promise<NotificationPermission> {
  const permission = await notifications.permission();
  remember(permission);
  return permission;
}

const offerSettings = () =>
  systemAlert(
    'Atenção',
    'As notificações que enviamos são muito importantes e recomendamos mantê-las ativadas. Por favor, ative-as na tela de configuração',
    [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Configurações', onPress: () => void links.openSettings() },
    ],
  );

/** Asks the member for the permission. */
export async function requestPermissionPushNotification(onAuthorized?: () => void): Promise<void> {
  const answer = await notifications.requestPermission();
  if (answer === 'blocked') return offerSettings();
  if (answer !== authorized) return;
  startRegistration();
  // Before `remember`, because storing the permission closes the invitation that called this.
  onAuthorized?.();
  remember(authorized);
}
