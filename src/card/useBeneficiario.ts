import { isEqual } from '../core/helpers/keepEqual';
import { findContractByID, findDadosBeneficiario } from '../core/member';
import { getBeneficiarios, getContratos } from '../core/member/slice';
import { useSelector } from '../core/store';
import type { ChaveBeneficiario } from './types';

// After a renewed login these records are other objects only if their content has changed.

/** The session's record of one person in one contract. */
export const useBeneficiario = ({ chaveUnica, numeroContrato }: ChaveBeneficiario) =>
  useSelector((state) => findDadosBeneficiario(chaveUnica, getBeneficiarios(state), numeroContrato), isEqual);

export const useContrato = ({ numeroContrato }: ChaveBeneficiario) =>
  useSelector((state) => findContractByID(getContratos(state), numeroContrato), isEqual);

/** The secret from which a person's tokens are made; empty without one. It is never shown, logged or stored. */
export const useSeed = ({ beneficiario }: { beneficiario: ChaveBeneficiario }) => ({
  seed: useBeneficiario(beneficiario)?.cartao?.seed ?? '',
});
