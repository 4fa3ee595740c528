import { type FamiliarLinha, formatBeneficiarios } from '../../core/member/familyGroup';
import { type Beneficiario, EnumPerfilUsuario } from '../../core/member/types';
import type { Talvez } from '../../core/types';

/** The person with this key in this contract: `{}` without a key, undefined if the login doesn't know the person. */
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
