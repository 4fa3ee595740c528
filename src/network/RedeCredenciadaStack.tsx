export { WhitePage as RedeCredenciadaStack } from '../ui/feedback/WhitePage';
