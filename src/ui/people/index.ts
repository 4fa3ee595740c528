export { BeneficiarioAcessoFuncionalidade } from './BeneficiarioAcessoFuncionalidade';
