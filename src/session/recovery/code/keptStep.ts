import { newDateTime } from '../../../core/helpers/dates';
import { keychain } from '../../../platform/keychain';
import type { DadosResposta } from '../types';

/** In the keychain, because it contains the recovery token. */
const STEP = '@recuperar_senha';

let changes: Promise<unknown> = Promise.resolve();

/** Runs the changes one after the other. If one fails, the member can still ask for another code. */
function write(change: () => Promise<unknown>) {
  changes = changes.then(change).catch(() => undefined);
}

export const keepStep = (dados: DadosResposta) =>
  write(() =>
    keychain.write({ userName: 'recovery', password: JSON.stringify(dados) }, STEP, { readable: 'whileUnlocked' }),
  );

export const forgetStep = () => write(() => keychain.remove(STEP));

/** Null if no step is kept, or if its code has expired. */
export async function readStep(): Promise<DadosResposta | null> {
  await changes;
  const entry = await keychain.read(STEP).catch(() => null);
  const dados: DadosResposta | null = JSON.parse(entry?.password ?? 'null');
  return Number(dados?.expiracao) > newDateTime() ? dados : null;
}
