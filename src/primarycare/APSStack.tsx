export { WhitePage as APSStack } from '../ui/feedback/WhitePage';
