export { WhitePage as MeusProtocolos } from '../../ui/feedback/WhitePage';
