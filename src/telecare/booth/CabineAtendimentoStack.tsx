export { WhitePage as CabineAtendimentoStack } from '../../ui/feedback/WhitePage';
