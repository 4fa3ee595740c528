import type { Talvez } from '../types';
import { findBeneficiarios, findContractByID, findDadosBeneficiario } from './lookups';
import type { Beneficiario, Contrato, DadosLogin } from './types';

/** A person's record with the contract's fields added. Empty unless the record belongs to this contract. */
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

/** The record of one person in one contract, from the login's data. */
export const formatPayloadLogin = ({ payloadLogin, chaveUnica, numeroContrato }: PedidoBeneficiario) =>
  mergeContrato(
    findDadosBeneficiario(chaveUnica, findBeneficiarios(payloadLogin), numeroContrato),
    findContractByID(payloadLogin?.contratos, numeroContrato),
  );

/** The session's data from which a form is filled. */
export interface DataStore {
  beneficiario?: { beneficiario?: Beneficiario; contrato?: Contrato };
  usuario?: { perfil?: { beneficiario?: Beneficiario; [chavePerfil: string]: unknown }; contrato?: Contrato };
  [registro: string]: unknown;
}

/** A copy in which each person's record contains the fields of their contract. */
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
