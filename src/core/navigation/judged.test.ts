import { composeApplication } from '../../app/composition';
import { setLoginSuccess } from '../member/slice';
import { store } from '../store';
import { isOffered, noteJudged } from './judged';

const logIn = (chaveUnica: string) =>
  store.dispatch(setLoginSuccess({ token: chaveUnica, usuarioLogado: { chaveUnica } }));

test('what one member was refused is still on offer to the next one, while the record is renewed', () => {
  composeApplication();
  logIn('Ana');
  noteJudged('cancel 5303', { delivery: 'answered', statusCode: 422 });
  expect(isOffered('cancel 5303', true)).toBe(false);
  logIn('Bia');
  expect(isOffered('cancel 5303', true)).toBe(true);
});
