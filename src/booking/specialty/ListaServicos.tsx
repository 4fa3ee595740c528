export { WhitePage as ListaServicos } from '../../ui/feedback/WhitePage';
