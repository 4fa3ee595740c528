import { startServices } from '../../services';
import { getConfigNavegacao } from '../core/functionalities/lookups';
import { funcionalidadesNavegacao } from '../core/functionalities/table';

// The journey through everything opens only what a sample operator offers.
test('each functionality of the table that has screens is offered by a sample operator', async () => {
  const { operators, close } = await startServices();
  await close();
  const offered = operators
    .flatMap(({ tabBar, dashBoard, configuracaoAcesso }) => [
      ...tabBar,
      ...dashBoard.flatMap((entry) => entry.funcionalidades ?? [entry]),
      ...Object.values(configuracaoAcesso).filter((entry) => entry?.ativo),
    ])
    .map((entry) => getConfigNavegacao(entry?.id).id);

  // A placeholder lacks this field, and no sample operator has to offer one.
  const missing = funcionalidadesNavegacao
    .filter((entry) => 'gerarReduceConfiguracao' in entry && !offered.includes(entry.id))
    .map(({ name }) => name);
  // This one is opened by an operator's own functionalities.
  expect(missing).toEqual(['SolicitacoesStack']);
});
