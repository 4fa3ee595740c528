export { WhitePage as CoparticipacaoStack } from '../../ui/feedback/WhitePage';
