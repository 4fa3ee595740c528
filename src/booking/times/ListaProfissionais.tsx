export { WhitePage as ListaProfissionais } from '../../ui/feedback/WhitePage';
