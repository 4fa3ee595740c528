import { getRootState, runOnce } from './service';

/** Whether the tabs are there and not locked. A member's own pages wait for that. */
export function isMemberIn(): boolean {
  const state = getRootState();
  const isLocked = state?.routeNames.includes('BiometricValidation') ?? true;
  return !isLocked && Boolean(state?.routes.some(({ name }) => name === 'TabInicial'));
}

/** Runs once: now, or as soon as the member is in. The returned function ends the wait. */
export const whenMemberIsIn = (run: () => void) => runOnce(run, isMemberIn);
