export { WhitePage as CallScreenTelecare } from '../../ui/feedback/WhitePage';
