export { WhitePage as InboxStack } from '../../ui/feedback/WhitePage';
