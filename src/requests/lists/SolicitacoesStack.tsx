export { WhitePage as SolicitacoesStack } from '../../ui/feedback/WhitePage';
