export { WhitePage as SobreApp } from '../../ui/feedback/WhitePage';
