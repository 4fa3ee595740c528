export { WhitePage as IncomingCall } from '../../ui/feedback/WhitePage';
