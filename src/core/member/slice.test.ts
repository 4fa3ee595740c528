/*
 * Checks the session's reducer and the selectors that find the member's people and personal data.
 * States are made by running real actions through the reducer, without a store. The table then
 * covers the order in which the selectors fall back from one source to the next.
 */
import type { RootState } from '../store';
import {
  getBeneficiarios,
  getDadosPessoaisUsuarioLogado,
  getDadosUsuarioLogadoSemContrato,
  setLoginSuccess,
  setLogoutSuccess,
  setReloginSuccess,
  usuarioReducer,
} from './slice';
import type { DadosLogin } from './types';

const login = (data: DadosLogin) => usuarioReducer(undefined, setLoginSuccess(data));

test("new session data replace everything except the token, and don't bring back a session that has ended", () => {
  const relogin = setReloginSuccess({ token: 'other', usuarioLogado: { chaveUnica: '1' } });
  const logged = login({ token: 'own' });
  expect(usuarioReducer(logged, relogin).data).toEqual({ token: 'own', usuarioLogado: { chaveUnica: '1' } });
  const ended = usuarioReducer(logged, setLogoutSuccess());
  // The logout has removed the token, so the late answer is ignored and the very same state comes
  // back.
  expect(usuarioReducer(ended, relogin)).toBe(ended);
});

const ana = { chaveUnica: '1', dadosPessoais: { nome: 'Ana' } };
const rui = { chaveUnica: '2', dadosPessoais: { nome: 'Rui' } };
const profile = (...beneficiarios: (typeof ana)[]) => ({
  usuarioLogado: {
    chaveUnica: '1',
    dadosPessoais: { nome: 'Ana do login' },
    perfis: [{ chavePerfil: 'beneficiario', dadosPerfil: { beneficiarios } }],
  },
});

// Expected are the people, the member's own record and their personal data, in this order. The own
// record is undefined if the list lacks the member, but null if there is no list.
test.each<[string, DadosLogin, unknown[]]>([
  ['those of the profile', { ...profile(ana), beneficiarios: [rui] }, [[ana], ana, ana.dadosPessoais]],
  [
    'the older list where the profile has none',
    { ...profile(), beneficiarios: [rui] },
    [[rui], undefined, { nome: 'Ana do login' }],
  ],
  ['nobody', profile(), [undefined, null, { nome: 'Ana do login' }]],
  [
    'those for whom they pay',
    { usuarioLogado: { chaveUnica: '1', pessoaFisica: { nome: 'Ana Luz' } }, beneficiarios: [rui] },
    [[rui], undefined, { nome: 'Ana Luz' }],
  ],
  [
    'nobody, for a clinic',
    { usuarioLogado: { chaveUnica: '1', nome: 'Clínica Luz', dadosPessoais: {} } },
    [undefined, null, { nome: 'Clínica Luz' }],
  ],
])("the member's people are %s", (_, data, expected) => {
  // The selectors read nothing but this slice, so the cast is enough.
  const state = { usuario: login(data) } as RootState;
  const selectors = [getBeneficiarios, getDadosUsuarioLogadoSemContrato, getDadosPessoaisUsuarioLogado];
  expect(selectors.map((select) => select(state))).toEqual(expected);
});
