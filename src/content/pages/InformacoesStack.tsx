export { WhitePage as InformacoesStack } from '../../ui/feedback/WhitePage';
