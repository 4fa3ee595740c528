export { WhitePage as AvalicacaoChamada } from '../../ui/feedback/WhitePage';
