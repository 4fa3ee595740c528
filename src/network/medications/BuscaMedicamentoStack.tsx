export { WhitePage as BuscaMedicamentoStack } from '../../ui/feedback/WhitePage';
