export { BeneficiarioAcessoFuncionalidade, EscolhaNoGrupo } from './BeneficiarioAcessoFuncionalidade';
export { findOwnRecord, useOwnRecord } from './ownRecord';
export { type GrupoFamiliar, useGrupoDoPerfil } from './useGrupoFamiliar';
