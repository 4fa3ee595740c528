import { findMember } from '../../data/members.ts';
import type { Operator } from '../../data/operator.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { newId, readToken, signToken } from '../../server/tokens.ts';

/** `deviceId` is null if the device could not store one. */
const proof = { deviceId: 'any', token: 'text' } as const;

const checkDevice = (deviceId: unknown) => {
  if (deviceId !== null && !/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/i.test(String(deviceId)))
    throw new Refusal(400, 'O corpo: o campo "deviceId" deve ser um UUID de versão 4.');
  return String(deviceId);
};

/** Tokens with which a device logs its member in after a biometric check. Each token works once. */
export function biometricsFeature({ sessions }: Shared): Feature {
  const spent = new Set<string>();
  const issue = (login: string, deviceId: string) => signToken('biometrics', { login, deviceId, id: newId() });

  /** Returns the token's member. The token must be signed, unused, and sent by the device that got it. */
  function spend({ deviceId, token }: { deviceId: unknown; token: string }, { key }: Operator) {
    const device = checkDevice(deviceId);
    const facts = readToken('biometrics', token);
    const member = facts && findMember(facts.login);
    if (facts?.deviceId !== device || member?.operator !== key || spent.has(token))
      throw new Refusal(403, 'Sua biometria não vale mais neste aparelho. Entre com sua senha.', {
        critical: [{ code: 'ERR_INVALID_TOKEN' }],
      });
    spent.add(token);
    return member;
  }

  return {
    routes: [
      hub({
        urlBase: 'gerarTokenBiometria',
        member: true,
        body: { deviceId: 'any' },
        handle: ({ member, payload }) => ({
          data: { token: issue(member.payload.usuarioLogado.login, checkDevice(payload.deviceId)) },
        }),
      }),
      hub({
        urlBase: 'validarTokenBiometria',
        body: proof,
        handle: ({ operator, payload }) => {
          const member = spend(payload, operator);
          const token = issue(member.payload.usuarioLogado.login, String(payload.deviceId));
          return { data: { token, usuarioLogado: sessions.open(member) } };
        },
      }),
      hub({
        urlBase: 'invalidaTokenBiometria',
        body: proof,
        handle: ({ operator, payload }) => {
          spend(payload, operator);
          return { data: {} };
        },
      }),
    ],
  };
}
