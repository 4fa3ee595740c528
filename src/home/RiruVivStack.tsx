export { WhitePage as RiruVivStack } from '../ui/feedback/WhitePage';
