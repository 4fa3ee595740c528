import { type FamiliarLinha, formatBeneficiarios } from '../../core/member/familyGroup';
import { type Beneficiario, EnumPerfilUsuario } from '../../core/member/types';
import type { Talvez } from '../../core/types';

/** The row of the person with this key in this contract: empty without a key, nothing for a stranger. */
export const formatBenefiarioDetalheSolicitacao = (
  chaveUnica: Talvez<string>,
  beneficiarios: Talvez<Beneficiario[]>,
  numeroContrato: string,
): Partial<FamiliarLinha> | undefined =>
  chaveUnica ? formatBeneficiarios([{ chaveUnica }], beneficiarios, numeroContrato).at(0) : {};

export const shouldShowBeneficiario = (
  isMultiPerfil: boolean,
  chavePerfil: Talvez<string>,
  beneficiario?: Partial<FamiliarLinha>,
): beneficiario is Partial<FamiliarLinha> =>
  Boolean(beneficiario) && (!isMultiPerfil || chavePerfil === EnumPerfilUsuario.beneficiario);
