import { useEffect } from 'react';
import { show, showInTurn } from '../../../core/alert';
import { checkPermissionPushNotification, requestPermissionPushNotification } from '../../../notifications';
import { links } from '../../../platform/links';
import { NotificationPermission } from '../../../platform/notifications';
import { useSingleRun } from '../../../ui/hooks';
import { SmallButton } from './page';

const HINT_DELAY_MS = 2000;

const { authorized, notDetermined } = NotificationPermission;
const openSettings = () => void links.openSettings();

/** Undefined if the system doesn't say. */
const readPermission = () => checkPermissionPushNotification().catch(() => undefined);

const showHint = () =>
  showInTurn({
    title: 'Dica: notificações',
    message:
      'Sua consulta já está marcada. Ative as notificações para receber um lembrete da consulta. Pode sair dessa tela e fazer outra coisa.',
    buttons: [{ text: 'Ativar notificações', style: 'link', onPress: openSettings }, { text: 'OK' }],
  });

/** Suggests notifications to a member who has them off, even if they have left the screen by then. */
export function useNotificationHint() {
  useEffect(() => {
    void readPermission().then((permission) => {
      if (permission !== undefined && permission !== authorized) setTimeout(showHint, HINT_DELAY_MS);
    });
  }, []);
}

const turnedOn = {
  title: 'Notificações ativadas',
  message: 'Suas notificações já estão ativadas. Você receberá lembretes antes da consulta',
};

const turnedOff = {
  title: 'Notificações desativadas',
  message:
    'As notificações estão desativadas. Ative as notificações nas configurações e receba o lembrete antes da consultas',
  buttons: [{ text: 'Configurações', onPress: openSettings }, { text: 'OK' }],
};

async function turnOn() {
  if ((await readPermission()) === notDetermined) await requestPermissionPushNotification().catch(() => undefined);
  const permission = await readPermission();
  if (permission !== undefined) show(permission === authorized ? turnedOn : turnedOff);
}

export function NotificationButton({ label }: { label: string }) {
  const { run } = useSingleRun(turnOn);
  return <SmallButton icon="notifications_active" width={180} label={label} onPress={run} />;
}
