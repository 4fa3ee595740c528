export { WhitePage as ExtratoCotaCapitalStack } from '../../ui/feedback/WhitePage';
