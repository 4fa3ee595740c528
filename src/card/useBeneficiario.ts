import { findDadosBeneficiario } from '../core/member';
import { getBeneficiarios } from '../core/member/slice';
import { useSelector } from '../core/store';
import type { ChaveBeneficiario } from './types';

/** The session's record of one person in one contract. */
export const useBeneficiario = ({ chaveUnica, numeroContrato }: ChaveBeneficiario) =>
  useSelector((state) => findDadosBeneficiario(chaveUnica, getBeneficiarios(state), numeroContrato));

/** The secret from which a person's tokens are made; empty without one. It is never shown, logged or stored. */
export const useSeed = ({ beneficiario }: { beneficiario: ChaveBeneficiario }) => ({
  seed: useBeneficiario(beneficiario)?.cartao?.seed ?? '',
});
