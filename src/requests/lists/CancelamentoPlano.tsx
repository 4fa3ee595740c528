export { WhitePage as CancelamentoPlano } from '../../ui/feedback/WhitePage';
