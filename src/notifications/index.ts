export { clearNotifications } from './clearNotifications';
export { listenToNotifications } from './listen';
export { checkPermissionPushNotification, requestPermissionPushNotification } from './pushPermission';
export { inscreverMensageria, startRegistration } from './registration';
export { unlessRequestIsKept } from './unsentRequest';
export { useNotification } from './useNotification';
export { forgetWaitingPress } from './waitingPress';
