export { WhitePage as ContatosStack } from '../../ui/feedback/WhitePage';
