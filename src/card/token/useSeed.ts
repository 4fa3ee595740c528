import type { ChaveBeneficiario } from '../types';
import { useBeneficiario } from '../useBeneficiario';

/** The secret from which a person's tokens are made; empty without one. It is never shown, logged or stored. */
export const useSeed = ({ beneficiario }: { beneficiario: ChaveBeneficiario }) => ({
  seed: useBeneficiario(beneficiario)?.cartao?.seed ?? '',
});
