export { WhitePage as SalaEsperaTelecare } from '../../ui/feedback/WhitePage';
