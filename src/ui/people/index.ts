export { BeneficiarioAcessoFuncionalidade } from './BeneficiarioAcessoFuncionalidade';
export { SelecaoBeneficiario } from './SelecaoBeneficiario';
export { SelecaoContrato } from './SelecaoContrato';
export { isSecao, useGrupoFamiliar } from './useGrupoFamiliar';
