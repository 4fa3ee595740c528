import { getRootState, watchNavigation } from './service';

/** The tabs are there, and the lock in front of them has opened. A member's own pages wait for that. */
export function isMemberIn(): boolean {
  const state = getRootState();
  const isLocked = state?.routeNames.includes('BiometricValidation') ?? true;
  return !isLocked && Boolean(state?.routes.some(({ name }) => name === 'TabInicial'));
}

/** Runs once: now, or as soon as the member is in. The result ends the wait. */
export function whenMemberIsIn(run: () => void): () => void {
  const stop = watchNavigation(runIfIn);
  function runIfIn() {
    if (!isMemberIn()) return;
    stop();
    run();
  }
  runIfIn();
  return stop;
}
