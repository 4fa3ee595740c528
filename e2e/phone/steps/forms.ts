import assert from 'node:assert/strict';
import type { Steps } from '../journey.ts';

export const steps: Steps = {
  "a phone number is filled in with the country's code, and keeps its area code": async (phone) => {
    await phone.start();
    await phone.tap('Entrar');
    await phone.tap('Primeiro acesso');
    for (const [text, shown] of [
      ['+55 (91) 98765-4321', '(91) 98765-4321'],
      ['(55) 98765-4321', '(55) 98765-4321'],
    ]) {
      await phone.type(/^Celular/, text);
      assert.equal((await phone.findInput(/^Celular/)).props.text, shown);
    }
  },
};
