import { call, delay, put, race, select } from 'redux-saga/effects';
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

/** Loads the form builder only now: it is large, and an import would load it at each start. */
export function clearForms() {
  const formBuilder: typeof import('../../../quillary') = require('../../../quillary');
  formBuilder.clearForms();
}

/** Loads only the documents manager's state, and only now, but none of its screens. */
function clearDocuments() {
  const documents: typeof import('../../../kelvardi/logout') = require('../../../kelvardi/logout');
  return documents.clearDocuments();
}

/** Whether somebody is logging in again, or reading the terms for it, before the old session has ended. */
function isGettingIn() {
  const names = getRootState()?.routes.map(({ name }) => name);
  const route = names?.findLast((name) => name !== 'TermosUso') ?? '';
  return isAccessScreen(route) || route === 'Sandbox';
}

/** Only a login by biometrics may stay on the device. If it is off, its keys go too. */
function* clearBiometrics(limpaBiometria: boolean) {
  if (limpaBiometria) yield put(clearBiometria());
  const state: RootState = yield select();
  if (getUtilizaBiometria(state) !== EnumSetupBiometria.ATIVO) yield call(removeKeys);
}

/** Documents that were shown, shared or on their way, the partners' logos of the cards, and what pages have stored. */
const removeFiles = () => Promise.allSettled([files.clearCache(), share.clear(), clearImgStorage(), pageData.clear()]);

/** Leaves the device as it was before the member came. */
export function* clearMember(limpaBiometria = false) {
  yield call(forgetWaitingAlerts);
  yield call(clearDocuments);
  // Before the default colours load, whose logos go into the same cache.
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
  yield put(clearPushNotificationData());
  yield put(clearCacheNotificacao());
  yield put(clearTelecareData());
}
