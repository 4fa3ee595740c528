import { operators } from '../services/data/operators.ts';
import type { Journeys } from './journeys.ts';

/** Each sample operator greets with its own words. */
export const journeys: Journeys = Object.fromEntries(
  operators.map(({ key, configuracaoAcesso }) => [
    `${key} opens on its welcome screen`,
    async ({ open }) => {
      const page = await open(key);
      await page.getByText(`${configuracaoAcesso.boasVindas?.parametros?.botaoEntrarLabel}`).waitFor();
    },
  ]),
);
