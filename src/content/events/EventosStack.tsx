export { WhitePage as EventosStack } from '../../ui/feedback/WhitePage';
