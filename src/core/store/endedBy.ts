import { call, race, take } from 'redux-saga/effects';

/** A worker's task that is stopped, wherever it is, as soon as one of these actions comes. */
export const endedBy = <Action>(endings: string | string[], task: (action: Action) => Generator) =>
  function* (action: Action) {
    yield race([call(task, action), take(endings)]);
  };
