export { WhitePage as FilaEspera } from '../../ui/feedback/WhitePage';
