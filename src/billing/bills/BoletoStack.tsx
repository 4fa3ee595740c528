export { WhitePage as BoletoStack } from '../../ui/feedback/WhitePage';
