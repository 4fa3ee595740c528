export { BeneficiarioAcessoFuncionalidade } from './BeneficiarioAcessoFuncionalidade';
export { SelecaoBeneficiario } from './SelecaoBeneficiario';
export { SelecaoContrato } from './SelecaoContrato';
export { type GrupoFamiliar, isSecao, useGrupoFamiliar } from './useGrupoFamiliar';
