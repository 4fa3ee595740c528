export { clearNotifications } from './clearNotifications';
export { listenToNotifications } from './listen';
export { checkPermissionPushNotification, requestPermissionPushNotification } from './pushPermission';
export { inscreverMensageria, startRegistration } from './registration';
export { unlessUnsentIsKept } from './unsent';
export { useNotification } from './useNotification';
export { forgetWaitingPress } from './waitingPress';
