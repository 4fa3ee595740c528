export { WhitePage as NoticiasStack } from '../../ui/feedback/WhitePage';
