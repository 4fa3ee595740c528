export { WhitePage as ListaEspecialidades } from '../../ui/feedback/WhitePage';
