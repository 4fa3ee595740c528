/*
 * Gives components a set of getters over the login data in the store. The hook selects four values
 * and hands them to a plain function, whose getters close over that snapshot and compute their
 * answer at each call. The getters are made anew only when one of the four values changes, so they
 * can stand in dependency lists.
 */
import { useMemo } from 'react';
import { isEqual } from '../helpers/keepEqual';
import { asList } from '../helpers/values';
import { useSelector } from '../store';
import { formatPayloadLogin } from './beneficiary';
import { getModelosCartaoVirtual, type ModeloCartaoVirtual } from './cardModels';
import { findPerfil, hasMultPerfil } from './lookups';
import { getDadosPessoaFisica, getDadosPessoaisUsuarioLogado, getUser } from './slice';
import type { DadosLogin, DadosPessoais } from './types';

export const findCartaoVirtual = (modelos: readonly ModeloCartaoVirtual[] | null | undefined, modeloCartao: unknown) =>
  modelos?.find((modelo) => modelo && modelo.modelo === modeloCartao);

interface Sessao {
  payloadLogin: DadosLogin;
  dadosPessoais: DadosPessoais | undefined;
  pessoaFisica: DadosPessoais | undefined;
  modelos: readonly ModeloCartaoVirtual[] | null | undefined;
}

function readLogin({ payloadLogin, dadosPessoais, pessoaFisica, modelos }: Sessao) {
  const { usuarioLogado, contratos } = payloadLogin;
  const isMultiPerfil = hasMultPerfil(payloadLogin);

  const getDadosGerais = () => (isMultiPerfil ? pessoaFisica : dadosPessoais);
  const getName = () => (isMultiPerfil ? usuarioLogado?.nome : dadosPessoais?.nome);
  // Without a contract number the answer is null. Without a person's key, the logged-in member's
  // own key is used.
  const getDadosBeneficiario = (chaveUnica?: string | null, numeroContrato?: string | null) =>
    numeroContrato
      ? formatPayloadLogin({ payloadLogin, chaveUnica: chaveUnica ?? usuarioLogado?.chaveUnica, numeroContrato })
      : null;

  return {
    contratos,
    isMultiPerfil,
    getName,
    // Trims first, since a leading space would make the first piece empty: " Ana Maria" gives
    // "Ana". A missing or blank name gives null.
    getFirstName: () => getName()?.trim().split(' ')[0] || null,
    getDadosGerais,
    getCPF: () => getDadosGerais()?.cpf,
    getDadosPerfil: (chavePerfil: string) => (isMultiPerfil ? findPerfil(payloadLogin, chavePerfil) : null),
    getDadosUsuarioLogado: () => {
      // These three fields are left out of the copy. `dadosPessoais` is added last, so the
      // selected data replace those that the user record may carry.
      const { permissoes, login, integracao, ...dados } = usuarioLogado ?? {};
      return { ...dados, dadosPessoais };
    },
    getDadosBeneficiario,
    getCartaoVirtual: (chaveUnica?: string | null, numeroContrato?: string | null) => {
      const modeloCartao = getDadosBeneficiario(chaveUnica, numeroContrato)?.cartao?.modeloCartao;
      // The check comes before the search, because an undefined code would match a model that has
      // no `modelo` itself.
      return modeloCartao ? findCartaoVirtual(modelos, modeloCartao) : undefined;
    },
    getCarenciasCartaoVirtual: (chaveUnica?: string | null, numeroContrato?: string | null) =>
      asList(getDadosBeneficiario(chaveUnica, numeroContrato)?.dadosDoPlano?.carencias),
  };
}

/** The member's data. A login answers in one of two forms; here both read the same. */
export function useLogin() {
  const payloadLogin = useSelector(getUser);
  // Compared by content, so equal data in a new object don't cause the getters to be made anew.
  const dadosPessoais = useSelector(getDadosPessoaisUsuarioLogado, isEqual);
  const pessoaFisica = useSelector(getDadosPessoaFisica);
  const modelos = useSelector(getModelosCartaoVirtual);
  return useMemo(
    () => readLogin({ payloadLogin, dadosPessoais, pessoaFisica, modelos }),
    [payloadLogin, dadosPessoais, pessoaFisica, modelos],
  );
}
