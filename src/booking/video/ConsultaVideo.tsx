export { WhitePage as ConsultaVideo } from '../../ui/feedback/WhitePage';
