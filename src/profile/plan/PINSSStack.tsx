export { WhitePage as PINSSStack } from '../../ui/feedback/WhitePage';
