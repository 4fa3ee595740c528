export { WhitePage as ReembolsoStack } from '../../ui/feedback/WhitePage';
