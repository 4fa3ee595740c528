import { startServices } from '../../services';
import { getConfigNavegacao } from '../core/functionalities/lookups';
import { funcionalidadesNavegacao } from '../core/functionalities/table';

// The end-to-end test that opens everything can only open what a sample operator offers.
test('a sample operator offers each functionality that has screens', async () => {
  const { operators, close } = await startServices();
  await close();
  const offered = operators
    .flatMap(({ tabBar, dashBoard, configuracaoAcesso }) => [
      ...tabBar,
      ...dashBoard.flatMap((entry) => entry.funcionalidades ?? [entry]),
      ...Object.values(configuracaoAcesso).filter((entry) => entry?.ativo),
    ])
    .map((entry) => getConfigNavegacao(entry?.id).id);

  // Only entries with this field have screens. The others are placeholders, which no sample operator has to offer.
  const missing = funcionalidadesNavegacao
    .filter((entry) => 'gerarReduceConfiguracao' in entry && !offered.includes(entry.id))
    .map(({ name }) => name);
  // Not offered itself: the functionalities that an operator composes open it.
  expect(missing).toEqual(['SolicitacoesStack']);
});
