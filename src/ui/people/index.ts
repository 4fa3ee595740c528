export { BeneficiarioAcessoFuncionalidade } from './BeneficiarioAcessoFuncionalidade';
export { SelecaoBeneficiario } from './SelecaoBeneficiario';
