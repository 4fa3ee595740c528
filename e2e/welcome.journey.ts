import { operators } from '../services/data/operators.ts';
import { expect, test } from './journey.ts';

// Each sample operator greets with its own words.
for (const { key, configuracaoAcesso } of operators) {
  test(`${key} opens on its welcome screen`, async ({ open }) => {
    const page = await open(key);
    await expect(page.getByText(`${configuracaoAcesso.boasVindas?.parametros?.botaoEntrarLabel}`)).toBeVisible();
  });
}
