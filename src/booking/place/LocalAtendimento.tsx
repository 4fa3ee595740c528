export { WhitePage as LocalAtendimento } from '../../ui/feedback/WhitePage';
