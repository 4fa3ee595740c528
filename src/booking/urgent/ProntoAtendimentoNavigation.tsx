export { WhitePage as ProntoAtendimentoNavigation } from '../../ui/feedback/WhitePage';
