import { getRootState, runOnce } from './service';

/** Whether the tabs are open and the session isn't locked. Nothing that belongs to the member may open before. */
export function isMemberIn(): boolean {
  const state = getRootState();
  const isLocked = state?.routeNames.includes('BiometricValidation') ?? true;
  return !isLocked && Boolean(state?.routes.some(({ name }) => name === 'TabInicial'));
}

/** Runs once, as soon as a member is logged in and the session unlocked. The returned function cancels this. */
export const whenMemberIsIn = (run: () => void) => runOnce(run, isMemberIn);
