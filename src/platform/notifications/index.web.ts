import { ask } from '../browser/dialog';
import { NotificationPermission, type Notifications } from './types';

export { NotificationPermission } from './types';

const entry = 'notifications:permission';

async function permission(): Promise<NotificationPermission> {
  const stored = localStorage.getItem(entry);
  if (stored === null) return NotificationPermission.notDetermined;
  return stored === 'granted' ? NotificationPermission.authorized : NotificationPermission.denied;
}

/** A permission of the installation, like a phone's: the browser's own would hold for every application here. */
export const notifications: Notifications = {
  permission,
  requestPermission: async () => {
    if ((await permission()) !== NotificationPermission.authorized) {
      const options = ['Permitir', 'Não permitir'];
      const chosen = await ask({ title: 'Permitir que o aplicativo envie notificações?', options, cancelIndex: 1 });
      localStorage.setItem(entry, chosen === 0 ? 'granted' : 'denied');
    }
    return permission();
  },
};
