export { WhitePage as DemonstrativoPagamentoStack } from '../../ui/feedback/WhitePage';
