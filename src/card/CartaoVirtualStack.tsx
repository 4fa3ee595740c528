export { WhitePage as CartaoVirtualStack } from '../ui/feedback/WhitePage';
