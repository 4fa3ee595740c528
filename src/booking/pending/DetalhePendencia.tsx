export { WhitePage as DetalhePendencia } from '../../ui/feedback/WhitePage';
