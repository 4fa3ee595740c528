import { findDadosBeneficiario } from '../core/member';
import { getBeneficiarios } from '../core/member/slice';
import { useSelector } from '../core/store';
import type { ChaveBeneficiario } from './types';

/** The session's record of one person in one contract. */
export const useBeneficiario = ({ chaveUnica, numeroContrato }: ChaveBeneficiario) =>
  useSelector((state) => findDadosBeneficiario(chaveUnica, getBeneficiarios(state), numeroContrato));
