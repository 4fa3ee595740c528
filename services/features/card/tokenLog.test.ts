/*
 * Checks one record that agrees with its seed, then copies with a single thing wrong, and expects
 * each refusal to name the field at fault.
 */
import { findMember } from '../../data/members.ts';
import { checkTokenLog } from './tokenLog.ts';

const marina = findMember('marina');
// With the seed and, below, a time and token of RFC 6238.
const beneficiarios = [{ chaveUnica: '7', cartao: { seed: 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ' } }];
const member = { ...marina, payload: { ...marina.payload, beneficiarios } };

/**
 * With a period of 30, second 1111111109 lies 29 seconds into period 37037036, so `tempoRestante`
 * is 1.
 */
const right = {
  token: '07081804',
  timestamp: 1_111_111_109_000,
  tempoRestante: 1,
  chaveUnicaUsuarioLogado: '4101-0001',
  chaveUnicaBeneficiarioSelecionado: '7',
  utilizouNTPServer: true,
  tipoConexao: 'wifi',
  parametros: {
    tokenAlgoritmo: 'sha1',
    tokenPeriodo: 30,
    tokenDigitos: 8,
    urlNTPServer: 'hora.example',
    tipoEncondingSeed: 'hex',
    tempoLogTokenCartao: 1,
  },
};

/**
 * Returns a function because `toThrow` has to make the call itself. The default ttl of one day
 * agrees with `tempoLogTokenCartao: 1`; three days don't.
 */
function check(change: object, days = 1) {
  const ttl = new Date(Date.now() + days * 86_400_000).toISOString();
  const headers = [{ key: 'Operação', value: 'Geração Token' }];
  return () => checkTokenLog({ headers, ttl, payload: { negocio: { ...right, ...change } } }, member);
}

test("a token's record is taken only as agreed", () => {
  expect(check({})).not.toThrow();
  expect(check({ token: '07081805' })).toThrow('"token"');
  expect(check({ seed: 'A' })).toThrow('"seed"');
  expect(check({ tempoRestante: 0 })).toThrow('"tempoRestante"');
  expect(check({}, 3)).toThrow('"ttl"');
});
