export { WhitePage as ListaPendencias } from '../../ui/feedback/WhitePage';
