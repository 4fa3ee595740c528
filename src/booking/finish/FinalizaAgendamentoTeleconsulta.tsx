export { WhitePage as FinalizaAgendamentoTeleconsulta } from '../../ui/feedback/WhitePage';
