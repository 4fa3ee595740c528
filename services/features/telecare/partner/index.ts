/*
 * Plays an outside urgent care partner: it hands out a link for one patient and greets that
 * patient when the link is opened. The link carries only a random token, and the name waits under
 * it in memory until the first visit removes it. Links are therefore lost when the server
 * restarts.
 */
import { randomUUID } from 'node:crypto';
import { beneficiariosOf, type Member } from '../../../data/members.ts';
import type { Feature } from '../../../server/feature.ts';
import { forMembers, hub, Refusal, Reply, route } from '../../../server/route.ts';

/** What the picker hands over: a person, or a contract with only its name, number and colour. */
const body = {
  'id?': 'text',
  'nome?': 'text',
  'matricula?': 'text',
  'chaveUnica?': 'text',
  'tipoBeneficiario?': 'text',
  cor: 'text',
  'foto?': 'text',
  numeroContrato: 'text',
  'integracao?': 'any',
} as const;

/**
 * The contract must be one of the member's, and a chosen person must belong to the family. When
 * only a contract was picked, no person is sent, and the name falls back to that of the logged-in
 * user.
 */
function nameOfPatient({ payload }: Member, chosen: { chaveUnica?: string; numeroContrato: string }) {
  const person = beneficiariosOf(payload).find(({ chaveUnica }) => chaveUnica === chosen.chaveUnica);
  const hasContract = payload.contratos?.some(({ numeroContrato }) => numeroContrato === chosen.numeroContrato);
  if (!hasContract || (chosen.chaveUnica && !person))
    throw new Refusal(400, 'Esta pessoa não faz parte do seu grupo familiar.');
  return person?.dadosPessoais?.nome ?? payload.usuarioLogado.nome ?? '';
}

const page = (title: string, text: string) => `<!doctype html>
<html lang="pt-BR">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Plantão Vagalúmen</title>
<main style="max-width: 26rem; margin: 20vh auto; padding: 1rem; font-family: sans-serif; text-align: center">
<p>Plantão Vagalúmen, um parceiro de exemplo</p><h1>${title}</h1><p>${text}</p>
</main>
</html>`;

/** The partner's urgent care: a link for one person, and the page that it opens once. */
export function partnerFeature(): Feature {
  const patients = new Map<string, string>();
  return {
    routes: [
      hub({
        ...forMembers,
        path: '/pronto-atendimento/link',
        body,
        handle: ({ member, payload, url }) => {
          const token = randomUUID();
          // The name is worked out before anything is stored, so a refused choice leaves no token
          // behind.
          patients.set(token, nameOfPatient(member, payload));
          return { data: { linkMagico: { app: `${url}/parceiro/${token}` } } };
        },
      }),
      route({
        name: 'parceiro',
        path: '/parceiro/:token',
        handle: ({ params }) => {
          // Must be read before the delete below, which removes the name.
          const patient = patients.get(params.token);
          const headers = { 'Content-Type': 'text/html; charset=utf-8' };
          // The delete returns false when the token isn't there, which makes one step of checking
          // and using it up. A token that never existed gets the same 410 as a used one.
          if (!patients.delete(params.token))
            return new Reply(Buffer.from(page('Este link já foi usado', 'Peça outro no aplicativo.')), {
              status: 410,
              headers,
            });
          return new Reply(Buffer.from(page(`Olá, ${patient}`, 'Um médico de plantão já vai atender.')), { headers });
        },
      }),
    ],
  };
}
