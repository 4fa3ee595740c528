import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';

export const steps: Steps = {
  'an uncaught error reaches the crash reporter although nothing was reported before': async (phone) => {
    await phone.start();
    assert.deepEqual(phone.takeProblems(), []);

    phone.application.evaluate("ErrorUtils.reportFatalError(new Error('nobody caught this'))");
    await phone.wait(500);
    assert.match(phone.takeProblems().join('\n'), /^Crash report: nobody caught this/m);
  },
};
