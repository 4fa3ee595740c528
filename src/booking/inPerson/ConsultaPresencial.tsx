export { WhitePage as ConsultaPresencial } from '../../ui/feedback/WhitePage';
