export { WhitePage as FinalizaAgendamentoPresencial } from '../../ui/feedback/WhitePage';
