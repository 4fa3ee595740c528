export { WhitePage as DeclaracaoStack } from '../../ui/feedback/WhitePage';
