export { WhitePage as AtualizacaoCadastralStack } from '../../ui/feedback/WhitePage';
