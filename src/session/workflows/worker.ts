import { call, delay, put, takeLatest, takeLeading } from 'redux-saga/effects';
import type { changeUser, setLogin, setLogout } from '../../core/member/slice';
import { persistor } from '../../core/store';
import { changeUserSuccess, type setNewUser, setNewUserSuccess } from '../magicLink/slice';
import { obtemDadosRelogin, solicitaRelogin } from '../relogin/worker';
import { login } from './login';
import { logout } from './logout';

/** Time for the first screen to be drawn before the loading view disappears. */
const PAUSE_MS = 800;

/** A link lets in only once. So nothing is stored until its login is complete, and an interrupted change begins again. */
function* signInAnother({ payload }: ReturnType<typeof changeUser>) {
  yield call(persistor.flush);
  persistor.pause();
  try {
    yield call(logout, payload);
    yield call(login, payload);
  } finally {
    void persistor.persist();
  }
  yield delay(PAUSE_MS);
  yield put(changeUserSuccess());
}

function* signInByLink({ payload }: ReturnType<typeof setNewUser>) {
  yield call(login, payload);
  yield delay(PAUSE_MS);
  yield put(setNewUserSuccess());
}

/** Runs the logins, the logouts and the renewal of the session. */
export function* usuarioSaga() {
  yield takeLatest('LOGIN', ({ payload }: ReturnType<typeof setLogin>) => login(payload));
  yield takeLatest('LOGOUT', ({ payload }: ReturnType<typeof setLogout>) => logout(payload));
  yield takeLeading('FETCH_SOLICITA_RELOGIN', solicitaRelogin);
  yield takeLeading('FETCH_DADOS_RELOGIN', obtemDadosRelogin);
  yield takeLatest('magicLink/changeUser', signInAnother);
  yield takeLatest('magicLink/setNewUser', signInByLink);
}
