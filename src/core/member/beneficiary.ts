import type { Talvez } from '../types';
import { findBeneficiarios, findContractByID, findDadosBeneficiario } from './lookups';
import type { Beneficiario, Contrato, DadosLogin } from './types';

/** A person's record with the contract folded in; empty unless both are about the same contract. */
function mergeContrato(beneficiario: Talvez<Beneficiario>, contrato: Talvez<Contrato>): Partial<Beneficiario> {
  const numeroContrato = beneficiario?.dadosDoContrato?.numeroContrato;
  if (!beneficiario?.chaveUnica || !numeroContrato || contrato?.numeroContrato !== numeroContrato) return {};
  return { ...beneficiario, dadosDoContrato: { ...beneficiario.dadosDoContrato, ...contrato } };
}

interface PedidoBeneficiario {
  payloadLogin?: DadosLogin | null;
  chaveUnica?: string | null;
  numeroContrato?: string | null;
}

/** One person of the login in one contract. */
export const formatPayloadLogin = ({ payloadLogin, chaveUnica, numeroContrato }: PedidoBeneficiario) =>
  mergeContrato(
    findDadosBeneficiario(chaveUnica, findBeneficiarios(payloadLogin), numeroContrato),
    findContractByID(payloadLogin?.contratos, numeroContrato),
  );

/** The session's records as a form reads them. */
export interface DataStore {
  beneficiario?: { beneficiario?: Beneficiario; contrato?: Contrato };
  usuario?: { perfil?: { beneficiario?: Beneficiario; [chavePerfil: string]: unknown }; contrato?: Contrato };
  [registro: string]: unknown;
}

/** A copy in which each person has the contract folded in. */
export function formatDataStore({ beneficiario, usuario, ...outros }: DataStore): Record<string, unknown> {
  const perfil = usuario?.perfil;
  return {
    ...outros,
    ...(beneficiario && { beneficiario: mergeContrato(beneficiario.beneficiario, beneficiario.contrato) }),
    ...(usuario && {
      usuario: perfil?.beneficiario
        ? { ...usuario, perfil: { ...perfil, beneficiario: mergeContrato(perfil.beneficiario, usuario.contrato) } }
        : usuario,
    }),
  };
}
