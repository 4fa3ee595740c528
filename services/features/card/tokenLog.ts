/*
 * Recomputes a logged card token from the seed in the member's own record and refuses the log if
 * anything disagrees. `checkTokenLog` first lets records without the token header pass, then
 * demands a session, then checks the shape, and only then the values. That order matters:
 * `findWrongValue` reads nested fields that the shape check has to establish first.
 */
import { createHmac } from 'node:crypto';
import { beneficiariosOf, type Member } from '../../data/members.ts';
import { insist, Refusal } from '../../server/route.ts';
import { findFault, isRecord, type Read } from '../../server/shape.ts';

const DAY_MS = 86_400_000;

const shape = {
  token: 'text',
  tempoRestante: 'number',
  chaveUnicaUsuarioLogado: 'text',
  chaveUnicaBeneficiarioSelecionado: 'text',
  utilizouNTPServer: 'flag',
  tipoConexao: 'text',
  timestamp: 'number',
  parametros: {
    tokenAlgoritmo: 'text',
    tokenPeriodo: 'id',
    tokenDigitos: 'id',
    urlNTPServer: 'text',
    tipoEncondingSeed: 'text',
    tempoLogTokenCartao: 'id',
  },
} as const;

type TokenLog = Read<typeof shape>;

/**
 * Turns each sign into five bits and regroups them into bytes, dropping a remainder of fewer than
 * eight: 'GE' is 00110 00100, which gives the byte 49 and leaves two bits. The seed has to be in
 * upper case and without padding.
 */
function fromBase32(seed: string) {
  const bits = [...seed].map((sign) => 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567'.indexOf(sign).toString(2).padStart(5, '0'));
  return Buffer.from((bits.join('').match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
}

/** RFC 6238, as the desk's system would compute it. */
function tokenOf(seed: string, { timestamp, parametros }: TokenLog) {
  // Holds the number of whole periods since 1970 as eight big-endian bytes. Below, the digest's
  // last four bits choose where the code is read, and the mask keeps it from being negative.
  // Padding restores leading zeros, as in '07081804'.
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(timestamp / 1000 / Number(parametros.tokenPeriodo))));
  const digest = createHmac(parametros.tokenAlgoritmo, fromBase32(seed)).update(counter).digest();
  const digits = Number(parametros.tokenDigitos);
  const code = digest.readUInt32BE(digest[digest.length - 1] & 15) & 0x7fffffff;
  return String(code % 10 ** digits).padStart(digits, '0');
}

function findWrongValue(log: TokenLog, ttl: string | null | undefined, member: Member) {
  const { tokenPeriodo, tempoLogTokenCartao } = log.parametros;
  // A missing or unreadable ttl gives NaN, which differs from every number and so is refused as
  // 'ttl'. Rounding absorbs the time the record spent on its way.
  const days = (Date.parse(ttl ?? '') - Date.now()) / DAY_MS;
  const seeds = beneficiariosOf(member.payload)
    .filter(({ chaveUnica }) => chaveUnica === log.chaveUnicaBeneficiarioSelecionado)
    .flatMap(({ cartao }) => cartao?.seed ?? []);
  if (log.chaveUnicaUsuarioLogado !== member.payload.usuarioLogado.chaveUnica) return 'chaveUnicaUsuarioLogado';
  // The negated range also refuses a period that isn't a number, since comparisons with NaN are
  // false.
  if (!(log.tempoRestante >= 1 && log.tempoRestante <= Number(tokenPeriodo))) return 'tempoRestante';
  if (Math.round(days) !== Number(tempoLogTokenCartao)) return 'ttl';
  // Without a matching beneficiary or seed the list is empty, and the answer is 'token'.
  return seeds.some((seed) => tokenOf(seed, log) === log.token) ? undefined : 'token';
}

/** Refuses a log record of a card token if it isn't as agreed, or if the reception desk would not accept the token. */
export function checkTokenLog(
  record: { headers: unknown[]; ttl?: string | null; payload: Record<string, unknown> },
  member?: Member,
) {
  if (!record.headers.some((header) => isRecord(header) && header.value === 'Geração Token')) return;
  if (!member) throw new Refusal(400, 'O registro do token vem sem sessão.');
  insist(findFault(record.payload.negocio, shape, 'O registro do token'));
  const wrong = findWrongValue(record.payload.negocio as TokenLog, record.ttl, member);
  if (wrong) throw new Refusal(400, `O registro do token traz um valor errado em "${wrong}".`);
}
