// What other features use. Stacks aren't exported here, since they load when they are opened.

export { keysOf } from './conversation/formats';
export { ItemList } from './conversation/ItemList';
export { TabContent, TabVazia } from './conversation/TabContent';
export { getAnexos, useAnotacoes } from './conversation/useAnotacoes';
export { RenderizadorFuncionalidadeEspecifica } from './custom/RenderizadorFuncionalidadeEspecifica';
export { useCloseScreen } from './custom/useCloseScreen';
export { formatBenefiarioDetalheSolicitacao } from './detail/beneficiario';
export { DetalheSolicitacao } from './detail/DetalheSolicitacao';
export * from './hosted';
export type { DetalheSolicitacaoParams } from './lists/routes';
export type { ListaOcorrencias, Ocorrencia } from './types';
export { useOpenTemplateSolicitacao } from './wizard/open';
