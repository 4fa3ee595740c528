import { call, takeLatest } from 'redux-saga/effects';
import type { setTelecarePermission } from '../../calls/slice';
import { BaseApi } from '../../core/http/BaseApi';
import { EnumCameraStatus } from '../../platform/camera/status';

/** Reports what the action says, not what the state holds: a status that it lacks counts as not granted. */
function* setMeetingPermissions({ payload }: ReturnType<typeof setTelecarePermission>) {
  const microphone = payload.microphonePermission === EnumCameraStatus.granted;
  const camera = payload.cameraPermission === EnumCameraStatus.granted;
  if (!microphone && !camera) return;
  yield call(new BaseApi().doRequest, { urlBase: 'permissaoMeeting', path: '' }, {}, { microphone, camera });
}

export function* meetingSaga() {
  yield takeLatest('TELECARE:SET_PERMISSION', setMeetingPermissions);
}
