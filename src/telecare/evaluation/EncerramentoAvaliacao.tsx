export { WhitePage as EncerramentoAvaliacao } from '../../ui/feedback/WhitePage';
