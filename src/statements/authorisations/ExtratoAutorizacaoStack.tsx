export { WhitePage as ExtratoAutorizacaoStack } from '../../ui/feedback/WhitePage';
