export { WhitePage as ExtratoUtilizacaoStack } from '../../ui/feedback/WhitePage';
