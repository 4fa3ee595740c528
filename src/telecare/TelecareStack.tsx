export { WhitePage as TelecareStack } from '../ui/feedback/WhitePage';
