export { BeneficiarioAcessoFuncionalidade, EscolhaNoGrupo } from './BeneficiarioAcessoFuncionalidade';
export { useGrupoDoPerfil } from './useGrupoFamiliar';
