export { WhitePage as SolicitacaoCartaoStack } from '../../ui/feedback/WhitePage';
