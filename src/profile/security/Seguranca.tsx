export { WhitePage as Seguranca } from '../../ui/feedback/WhitePage';
