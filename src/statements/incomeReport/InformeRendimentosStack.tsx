export { WhitePage as InformeRendimentosStack } from '../../ui/feedback/WhitePage';
