export { WhitePage as ProntoAtendimentoConexaStack } from '../../ui/feedback/WhitePage';
