/*
 * Reads people, profiles and contracts out of the login's data without changing them. The
 * functions take the data as an argument and not from the store, so selectors, the reducer and
 * plain helpers can share them. A missing user or list leads to false or undefined, not to an
 * exception.
 */
import { asList } from '../helpers/values';
import type { Talvez } from '../types';
import { type Beneficiario, type Contrato, type DadosLogin, EnumPerfilUsuario } from './types';

/** A member is logged in if there is a token, even an empty one. */
export const validateLoggedUser = (user: Talvez<DadosLogin>) => Boolean(user && 'token' in user);

export const isValidUserRelogin = (user: Talvez<DadosLogin>) => Boolean(user?.usuarioLogado?.chaveUnica);

/**
 * Both conditions count: version 2 with one profile gives true, version 1 with three gives false.
 */
export const hasMultPerfil = (user: Talvez<DadosLogin>) =>
  (user?.versaoConfiguracaoIntegracao ?? 0) > 1 && asList(user?.usuarioLogado?.perfis).length > 0;

export const findPerfil = (user: Talvez<DadosLogin>, chave: string) =>
  asList(user?.usuarioLogado?.perfis).find(({ chavePerfil }) => chavePerfil === chave);

/** The people in the login's data. The beneficiary profile's list is preferred, if there is one. */
export function findBeneficiarios(user: Talvez<DadosLogin>): Beneficiario[] | undefined {
  // An empty list here still wins over the older one.
  const lista = findPerfil(user, EnumPerfilUsuario.beneficiario)?.dadosPerfil?.beneficiarios;
  return Array.isArray(lista) ? lista : user?.beneficiarios;
}

export const hasBeneficiarios = (value: unknown): value is Beneficiario[] => Array.isArray(value) && value.length > 0;

export const findContractByID = (contratos: Talvez<Contrato[]>, numeroContrato: Talvez<string | number>) =>
  asList(contratos).find((contrato) => contrato.numeroContrato === numeroContrato);

/**
 * For a person in several contracts, this gives the first record.
 */
export const findDadosBeneficiarioFromChaveUnica = (chaveUnica: Talvez<string>, beneficiarios: unknown = []) =>
  hasBeneficiarios(beneficiarios) ? beneficiarios.find((pessoa) => pessoa.chaveUnica === chaveUnica) : undefined;

export function findDadosBeneficiario(
  chaveUnica: Talvez<string>,
  beneficiarios: Talvez<Beneficiario[]>,
  numeroContrato: Talvez<string>,
) {
  // Without this check, a missing contract number would equal that of a record without a contract.
  if (!chaveUnica || !numeroContrato) return undefined;
  return asList(beneficiarios).find(
    (pessoa) => pessoa.chaveUnica === chaveUnica && pessoa.dadosDoContrato?.numeroContrato === numeroContrato,
  );
}
