export { WhitePage as BeneficiosStack } from '../../ui/feedback/WhitePage';
