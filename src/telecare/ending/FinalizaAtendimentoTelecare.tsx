export { WhitePage as FinalizaAtendimentoTelecare } from '../../ui/feedback/WhitePage';
