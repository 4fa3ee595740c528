export { WhitePage as TrocarSenha } from '../../ui/feedback/WhitePage';
