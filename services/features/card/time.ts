/*
 * Answers with the current time in milliseconds and lets a control section skew that time or hold
 * it back. Route and section close over the same `shift` and `isSilent`, so a button press affects
 * the next request.
 */
import { setTimeout } from 'node:timers/promises';
import { Refusal, route } from '../../server/route.ts';
import { section } from '../../server/sections.ts';

/** Longer than any caller waits. */
const SILENCE_MS = 30_000;

/** Stands in for the operators' time servers, which a browser can't reach. */
export function timeServer() {
  let shift = 0;
  let isSilent = false;

  const reset = () => {
    shift = 0;
    isSilent = false;
  };

  // Leaves `isSilent` alone, so a shift set during silence shows only after a reset of the
  // silence, which also clears the shift.
  function setShift(seconds: number) {
    if (!Number.isFinite(seconds)) throw new Refusal(400, 'Informe um número de segundos.');
    shift = seconds;
  }

  return {
    route: route({
      name: 'hora',
      path: '/hora',
      query: { host: 'text' },
      handle: async ({ query }) => {
        if (!query.host.endsWith('.example')) throw new Refusal(404, 'Este servidor de hora não existe.');
        // The unreferenced timer doesn't keep the process alive. The clock is read after the wait,
        // so even a late answer carries the current time.
        if (isSilent) await setTimeout(SILENCE_MS, undefined, { ref: false });
        return { time: Date.now() + shift * 1000 };
      },
    }),
    section: section({
      name: 'hora',
      title: 'Hora da rede (token do cartão)',
      fields: { seconds: { label: 'Segundos à frente', initial: '600' } },
      buttons: {
        shift: { label: 'Deslocar', press: ({ seconds }) => setShift(Number(seconds)) },
        silence: { label: 'Silenciar', press: () => (isSilent = true) },
        reset: { label: 'Voltar ao normal', press: reset },
      },
      show: () => [{ text: isSilent ? 'Sem resposta' : `${shift} s à frente` }],
      reset,
    }),
  };
}
