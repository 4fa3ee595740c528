import axios from 'axios';
import { call, delay, race, take, takeEvery } from 'redux-saga/effects';
import { isUnavailable, responseError, responseSuccess } from '../../core/http/response';
import { endedBy } from '../../core/store/endedBy';
import type { ResponseApi } from '../../core/types';

interface Notice {
  url: string;
  body: { fileKey: string };
  headers?: Record<string, string | undefined>;
}

/** Tells a page's service that a file has arrived in the storage. Goes on after the page has closed. */
export const reportUpload = (payload: Notice) => ({ type: 'UPLOADS:REPORT', payload }) as const;

/** Ends the notices about deleted files, by their keys in the storage. */
export const forgetUploads = (payload: (string | undefined)[]) => ({ type: 'UPLOADS:FORGET', payload }) as const;

const TIMEOUT_MS = 30_000;
const PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 30_000;
const PATIENCE_MS = 600_000;

const post = ({ url, body, headers }: Notice) =>
  axios.post(url, body, { headers, timeout: TIMEOUT_MS }).then(responseSuccess, responseError);

/** Without an answer nobody may ever learn of the file. A service that learns of it twice shows one line too many. */
function* postUntilAnswered(notice: Notice) {
  const end = Date.now() + PATIENCE_MS;
  for (let pause = PAUSE_MS; Date.now() < end; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    const response: ResponseApi = yield call(post, notice);
    if (!isUnavailable(response)) return;
    yield delay(pause);
  }
}

function* untilDeleted({ body: { fileKey } }: Notice) {
  let deleted: ReturnType<typeof forgetUploads>['payload'] = [];
  while (!deleted.includes(fileKey)) ({ payload: deleted } = yield take('UPLOADS:FORGET'));
}

function* report({ payload }: ReturnType<typeof reportUpload>) {
  yield race([call(postUntilAnswered, payload), call(untilDeleted, payload)]);
}

export function* uploadsSaga() {
  yield takeEvery('UPLOADS:REPORT', endedBy('LOGOUT_SUCCESS', report));
}
