import { call, delay, put, race, select } from 'redux-saga/effects';
import { clearDocuments } from '../../../kelvardi/logout';
import { clearForms } from '../../../quillary';
import { endEveryRing } from '../../calls/rings';
import { clearTelecareData } from '../../calls/slice';
import { clearStoredMeetings } from '../../calls/storedMeeting';
import { forgetWaitingAlerts } from '../../core/alert/waiting';
import { setEsquemaCorDefaultSaga } from '../../core/colourScheme/worker';
import { isAbleToGetConfig } from '../../core/config';
import { clearImgStorage } from '../../core/config/imageCache';
import { reportCrash } from '../../core/crash';
import { isAccessScreen } from '../../core/functionalities/accessScreens';
import { setLogoutSuccess } from '../../core/member/slice';
import { getRootState } from '../../core/navigation/service';
import { clearPushNotificationData } from '../../core/push/slice';
import type { RootState } from '../../core/store';
import { clearNotifications } from '../../notifications';
import { clearCacheNotificacao } from '../../notifications/slice';
import { files } from '../../platform/files';
import { images } from '../../platform/images';
import { pageData } from '../../platform/pageData';
import { share } from '../../platform/share';
import { removeKeys } from '../biometrics/operations';
import { clearBiometria, getUtilizaBiometria } from '../biometrics/slice';
import { EnumSetupBiometria } from '../biometrics/types';

const COLOURS_MS = 10_000;

/** Whether somebody has already opened a login screen, or the terms from there, before the old session has ended. */
function isGettingIn() {
  const names = getRootState()?.routes.map(({ name }) => name);
  const route = names?.findLast((name) => name !== 'TermosUso') ?? '';
  return isAccessScreen(route) || route === 'Sandbox';
}

/** Removes the biometric keys, unless biometrics is on: then the member can still log in with them. */
function* clearBiometrics(limpaBiometria: boolean) {
  if (limpaBiometria) yield put(clearBiometria());
  const state: RootState = yield select();
  if (getUtilizaBiometria(state) !== EnumSetupBiometria.ATIVO) yield call(removeKeys);
}

/** Removes documents that were shown, shared or downloaded, the partners' logos, and data stored by web pages. */
const removeFiles = () => Promise.allSettled([files.clearCache(), share.clear(), clearImgStorage(), pageData.clear()]);

/** Removes all data of the member from the phone. */
export function* clearMember(limpaBiometria = false) {
  yield call(clearDocuments);
  // Before the default colours load, because their logos are stored in the same cache.
  yield call(() => images.clear().catch(reportCrash));
  // After leaving the sandbox there is no colour scheme to restore.
  if (isAbleToGetConfig()) yield race([call(setEsquemaCorDefaultSaga), delay(COLOURS_MS)]);
  yield* clearBiometrics(limpaBiometria);
  yield call(removeFiles);
  yield call(endEveryRing);
  yield call(clearStoredMeetings);
  if (!isGettingIn()) yield call(clearForms);
  yield call(clearNotifications);
  yield put(setLogoutSuccess());
  // Not earlier: until now a sending of the member's could still bring one.
  yield call(forgetWaitingAlerts);
  yield put(clearPushNotificationData());
  yield put(clearCacheNotificacao());
  yield put(clearTelecareData());
}
