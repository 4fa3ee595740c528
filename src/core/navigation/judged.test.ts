/*
 * Checks that a refusal is remembered only for the member who got it, and that an answer with
 * status 500 isn't remembered.
 */
import { composeApplication } from '../../app/composition';
import { setLoginSuccess } from '../member/slice';
import { store } from '../store';
import { isOffered, noteJudged } from './judged';

const logIn = (chaveUnica: string) =>
  store.dispatch(setLoginSuccess({ token: chaveUnica, usuarioLogado: { chaveUnica } }));

test('what one member was refused is still on offer to the next one, and what a server in trouble left open to all', () => {
  composeApplication();
  logIn('Ana');
  noteJudged('cancel 5303', { delivery: 'answered', statusCode: 422 });
  noteJudged('cancel 5304', { delivery: 'answered', statusCode: 500 });
  // The second argument must be true here: when nothing is being renewed, each action is on offer,
  // whatever was noted.
  expect(isOffered('cancel 5303', true)).toBe(false);
  expect(isOffered('cancel 5304', true)).toBe(true);
  logIn('Bia');
  expect(isOffered('cancel 5303', true)).toBe(true);
});
