import type { RootState } from '../../core/store';
import { checkRelogin } from './check';

const MINUTE = 60_000;
const now = 1_000 * MINUTE;
const ago = (minutes: number) => now - minutes * MINUTE;

const limits = {
  reloginIntervaloSolicitaMinutos: 20,
  reloginNumeroMaximoFalhas: 6,
  reloginPeriodoMaximoSemReloginMinutos: 60,
};

interface Case {
  /** Minutes since each event. */
  login?: number;
  relogin?: number;
  pedido?: number;
  tentativas?: number;
  mobile?: object;
  usuario?: object;
}

function stateOf({ login, relogin, pedido, tentativas = 0, mobile, usuario }: Case) {
  const at = (minutes?: number) => (minutes === undefined ? null : ago(minutes));
  return {
    configurador: { data: { aplicacao: { mobile: { utilizaRelogin: true, ...limits, ...mobile } } } },
    usuario: {
      data: { token: 't' },
      loading: false,
      relogin: {
        dataUltimoLogin: at(login),
        dataUltimoRelogin: at(relogin),
        dataUltimaSolicitacao: at(pedido),
        numeroTentativas: tentativas,
      },
      ...usuario,
    },
  } as unknown as RootState;
}

const period = 'Logout - Ultrapassou o período máximo sem relogin.';
const attempts = 'Logout - Ultrapassou o numero máximo de tentativas de relogin.';
const allLimits = (value?: string) => Object.fromEntries(Object.keys(limits).map((key) => [key, value]));

test.each<[string, Case, unknown]>([
  ['a restored session without any date asks at once', {}, 'solicita'],
  ['too long, and more than half of the requests unanswered', { login: 61, pedido: 5, tentativas: 4 }, period],
  ['too long, but half of them is not more than half', { login: 61, pedido: 5, tentativas: 3 }, 'nada'],
  ['exactly at the limit', { login: 60, pedido: 5, tentativas: 4 }, 'nada'],
  ['too many requests unanswered', { login: 30, pedido: 5, tentativas: 7 }, attempts],
  ['a relogin counts from its own time', { login: 500, relogin: 10, pedido: 10, tentativas: 4 }, 'nada'],
  ['the next request is due', { login: 30, pedido: 21 }, 'solicita'],
  ['the first request is due', { login: 21 }, 'solicita'],
  ['exactly at the time of the next request', { login: 30, pedido: 20 }, 'nada'],
  ['a clock that was put back', { login: 30, relogin: -9000, pedido: -9000 }, 'solicita'],
  [
    'half of an odd number is rounded down',
    { login: 61, pedido: 5, tentativas: 3, mobile: { reloginNumeroMaximoFalhas: 5 } },
    period,
  ],
  ['the operator does without relogins', { login: 900, tentativas: 99, mobile: { utilizaRelogin: false } }, 'nada'],
  ['what the operator leaves open never ends a session', { login: 900, tentativas: 99, mobile: allLimits() }, 'nada'],
  ['nor does what it leaves empty', { login: 900, tentativas: 99, mobile: allLimits('') }, 'nada'],
  ['a visitor', { usuario: { data: {} } }, 'nada'],
  ['a member who is leaving', { login: 900, tentativas: 99, usuario: { saida: { motivo: 'Logout Manual.' } } }, 'nada'],
])('%s', (_, given, expected) => {
  const due = checkRelogin(stateOf(given), now);
  expect(typeof due === 'string' ? due : due.motivo).toBe(expected);
});

test('the reason for the end of a session includes the values that led to it', () => {
  const numbers = { dataAtual: now, numeroTentativasRelogin: 4, numeroMaximoTentativasRelogin: 6 };
  expect(checkRelogin(stateOf({ login: 90, relogin: 61, pedido: 5, tentativas: 4 }), now)).toEqual({
    motivo: period,
    data: {
      ...numbers,
      dataUltimoRelogin: ago(61),
      dataMaximaSemRelogin: new Date(ago(1)),
      metadeNumeroMaximoFalhas: 3,
    },
  });
});
