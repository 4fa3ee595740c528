export { WhitePage as AutorizationError } from '../../ui/feedback/WhitePage';
