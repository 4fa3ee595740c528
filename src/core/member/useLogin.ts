import { useMemo } from 'react';
import { getDadosPessoaisUsuarioLogado, getUser } from '../../session/slice';
import type { DadosLogin, DadosPessoais } from '../../session/types';
import { type RootState, useSelector } from '../store';
import { formatPayloadLogin } from './beneficiary';
import { findPerfil, hasMultPerfil } from './lookups';

/** How one kind of virtual card looks. */
export interface ModeloCartao {
  modelo?: string;
  [campo: string]: unknown;
}

/** The card models join the state with the virtual card's own slice. */
type CardState = Pick<RootState, 'usuario'> & { cartaoVirtual?: { data?: ModeloCartao[] | null } };

const getModelos = (state: CardState) => state.cartaoVirtual?.data;

export const findCartaoVirtual = (modelos: readonly ModeloCartao[] | null | undefined, modeloCartao: unknown) =>
  modelos?.find(({ modelo }) => modelo === modeloCartao);

interface Sessao {
  payloadLogin: DadosLogin;
  dadosPessoais: DadosPessoais | undefined;
  modelos: readonly ModeloCartao[] | null | undefined;
}

function readLogin({ payloadLogin, dadosPessoais, modelos }: Sessao) {
  const { usuarioLogado, contratos } = payloadLogin;
  const isMultiPerfil = hasMultPerfil(payloadLogin);

  const getDadosGerais = () => (isMultiPerfil ? usuarioLogado?.pessoaFisica : dadosPessoais);
  const getName = () => (isMultiPerfil ? usuarioLogado?.nome : dadosPessoais?.nome);
  const getDadosBeneficiario = (chaveUnica?: string | null, numeroContrato?: string | null) =>
    numeroContrato
      ? formatPayloadLogin({ payloadLogin, chaveUnica: chaveUnica ?? usuarioLogado?.chaveUnica, numeroContrato })
      : null;

  return {
    contratos,
    isMultiPerfil,
    getName,
    getFirstName: () => getName()?.trim().split(' ')[0] || null,
    getDadosGerais,
    getCPF: () => getDadosGerais()?.cpf,
    getDadosPerfil: (chavePerfil: string) => (isMultiPerfil ? findPerfil(payloadLogin, chavePerfil) : null),
    getDadosUsuarioLogado: () => {
      const { permissoes, login, integracao, ...dados } = usuarioLogado ?? {};
      return { ...dados, dadosPessoais };
    },
    getDadosBeneficiario,
    getCartaoVirtual: (chaveUnica?: string | null, numeroContrato?: string | null) => {
      const modeloCartao = getDadosBeneficiario(chaveUnica, numeroContrato)?.cartao?.modeloCartao;
      return modeloCartao ? findCartaoVirtual(modelos, modeloCartao) : undefined;
    },
    getCarenciasCartaoVirtual: (chaveUnica?: string | null, numeroContrato?: string | null) =>
      getDadosBeneficiario(chaveUnica, numeroContrato)?.dadosDoPlano?.carencias ?? [],
  };
}

/** The logged member's data, read the same way from both shapes of a login. */
export function useLogin() {
  const payloadLogin = useSelector(getUser);
  const dadosPessoais = useSelector(getDadosPessoaisUsuarioLogado);
  const modelos = useSelector(getModelos);
  return useMemo(() => readLogin({ payloadLogin, dadosPessoais, modelos }), [payloadLogin, dadosPessoais, modelos]);
}
