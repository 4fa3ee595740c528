export { RequestMeetingPermissionScreen } from './RequestMeetingPermissionScreen';
export { useFullScreenIntent } from './useFullScreenIntent';
export { useMeetingPermissions } from './useMeetingPermissions';
