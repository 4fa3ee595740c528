/*
 * Receives members' ratings of their attendances and shows them on the control page. The route and
 * the section share one map in memory, which the section's reset empties.
 */
import type { Shared } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { section } from '../../server/sections.ts';

const STARS = [1, 2, 3, 4, 5];

/** What members say of their attendances, by protocol. A second one, as after a lost answer, replaces the first. */
export function evaluations({ meetings }: Shared) {
  const received = new Map<string, string>();
  const route = hub({
    urlBase: 'registraPesquisaOcorrencia',
    sends: true,
    member: true,
    body: { protocolo: 'text', 'avaliacao?': 'number', 'comentario?': 'text' },
    handle: ({ member, payload: { protocolo, avaliacao, comentario } }) => {
      // The rating may be missing and is then shown as "ausente", but one that is sent must be a
      // whole number from 1 to 5, so 4.5 is refused.
      if (avaliacao !== undefined && !STARS.includes(avaliacao)) throw new Refusal(400, 'A nota vai de 1 a 5.');
      if (!meetings.of(member).some(({ ocorrencia }) => ocorrencia.protocolo === protocolo))
        throw new Refusal(404, 'Não encontramos o atendimento deste protocolo.');
      // The protocol alone is the key, whoever sends the rating.
      received.set(protocolo, `${protocolo}: nota ${avaliacao ?? 'ausente'}. ${comentario ?? ''}`.trim());
      return { data: {} };
    },
  });
  const shown = section({
    name: 'evaluations',
    title: 'Avaliações de atendimentos',
    show: () => [...received.values()].map((text) => ({ text })),
    reset: () => received.clear(),
  });
  return { route, section: shown };
}
