export { WhitePage as ManuaisRevistasStack } from '../../ui/feedback/WhitePage';
