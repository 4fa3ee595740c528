export { RequestMeetingPermissionScreen } from './RequestMeetingPermissionScreen';
export { fullScreenIntent, useFullScreenIntent } from './useFullScreenIntent';
export { useMeetingPermissions } from './useMeetingPermissions';
