export { WhitePage as ChatZornaStack } from '../../ui/feedback/WhitePage';
