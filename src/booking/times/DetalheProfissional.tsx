export { WhitePage as DetalheProfissional } from '../../ui/feedback/WhitePage';
