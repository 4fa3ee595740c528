import { call, race, take } from 'redux-saga/effects';

/** Runs a worker's task, but stops it at any point when one of these actions is dispatched. */
export const endedBy = <Action>(endings: string | string[], task: (action: Action) => Generator) =>
  function* (action: Action) {
    yield race([call(task, action), take(endings)]);
  };
