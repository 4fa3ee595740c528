export { WhitePage as MinhasConsultas } from '../ui/feedback/WhitePage';
