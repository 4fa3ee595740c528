// What other features use. Stacks aren't exported here, since they load when they are opened.

import { loadOnDraw } from '../ui/loadOnDraw';

export { ItemList } from './conversation/ItemList';
export { TabContent, TabVazia } from './conversation/TabContent';
export { getAnexos, useAnotacoes } from './conversation/useAnotacoes';
export { useLeave } from './custom/useLeave';
export { formatBenefiarioDetalheSolicitacao } from './detail/beneficiario';
export * from './hosted';
export type { DetalheSolicitacaoParams } from './lists/routes';
export type { ListaOcorrencias, Ocorrencia } from './types';
export { useOpenTemplateSolicitacao } from './wizard/open';

const detail = () => require('./detail/DetalheSolicitacao') as typeof import('./detail/DetalheSolicitacao');
const custom = () =>
  require('./custom/RenderizadorFuncionalidadeEspecifica') as typeof import('./custom/RenderizadorFuncionalidadeEspecifica');

export const DetalheSolicitacao = loadOnDraw(() => detail().DetalheSolicitacao);
export const RenderizadorFuncionalidadeEspecifica = loadOnDraw(() => custom().RenderizadorFuncionalidadeEspecifica);
