export { HistoricoSolicitacao } from './conversation/HistoricoSolicitacao';
export { TabContent, TabVazia } from './conversation/TabContent';
export type { AnotacaoOcorrencia } from './conversation/types';
export { getAnexos, useAnotacoes } from './conversation/useAnotacoes';
export * from './hosted';
export { useOpenTemplateSolicitacao } from './wizard/open';
export type { TemplateSolicitacaoParams } from './wizard/types';
