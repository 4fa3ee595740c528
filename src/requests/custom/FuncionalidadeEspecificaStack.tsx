export { WhitePage as FuncionalidadeEspecificaStack } from '../../ui/feedback/WhitePage';
