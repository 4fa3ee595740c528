import { getCorAleatoria } from '../helpers/values';
import type { Talvez } from '../types';
import { findDadosBeneficiario, hasBeneficiarios } from './lookups';
import { type Beneficiario, type Contrato, EnumPerfilUsuario } from './types';

/** The server's list for one contract: the people in it who may use a functionality. */
interface ContratoIntegracao {
  numeroContrato: string;
  beneficiarios?: { chaveUnica: string }[];
}

/** A person of the family group, as shown in pickers. */
export interface FamiliarLinha {
  id: string;
  nome?: string;
  matricula?: string;
  chaveUnica: string;
  tipoBeneficiario?: string;
  cor: string;
  foto: string;
  numeroContrato?: string;
  integracao?: unknown;
}

export interface SecaoFamiliar {
  plano?: string;
  contrato: string;
  data: FamiliarLinha[];
}

/** A contract, as shown in pickers for members who aren't beneficiaries. */
export interface ContratoResumo {
  nome?: string;
  numeroContrato: string;
  cor: string;
}

const isFilledList = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

/** Whether each element is a record with a value under this key. */
const allHave = (list: unknown[], key: string) =>
  list.every((item) => Boolean((item as Talvez<Record<string, unknown>>)?.[key]));

function isUsable(lista: unknown, comBeneficiarios: boolean): lista is ContratoIntegracao[] {
  if (!isFilledList(lista) || !allHave(lista, 'numeroContrato')) return false;
  if (!comBeneficiarios) return true;
  return (lista as ContratoIntegracao[]).every(
    ({ beneficiarios }) => Array.isArray(beneficiarios) && allHave(beneficiarios, 'chaveUnica'),
  );
}

/** Without a list of functionalities, a person may use all of them. */
const hasAcessoFuncionalidade = ({ acessoFuncionalidade }: Beneficiario, idFuncionalidade: Talvez<string>) =>
  !isFilledList(acessoFuncionalidade) || acessoFuncionalidade.some((id) => id === idFuncionalidade);

function toLinha(pessoa: Beneficiario, numeroContrato: string): FamiliarLinha {
  const { chaveUnica, dadosPessoais, dadosDoPlano, dadosDoContrato, integracao } = pessoa;
  return {
    id: `${chaveUnica}-${numeroContrato}`,
    nome: dadosPessoais?.nome,
    matricula: dadosDoPlano?.matricula,
    chaveUnica,
    tipoBeneficiario: dadosDoPlano?.tipoUsuario?.descricao,
    cor: getCorAleatoria(),
    foto: '',
    numeroContrato: dadosDoContrato?.numeroContrato,
    integracao,
  };
}

/** A row for each person of the list whom the login's data contain in this contract. */
export const formatBeneficiarios = (
  lista: Talvez<{ chaveUnica: string }[]>,
  beneficiariosLogin: Talvez<Beneficiario[]>,
  numeroContrato: string,
): FamiliarLinha[] =>
  (lista ?? []).flatMap(({ chaveUnica }) => {
    const pessoa = findDadosBeneficiario(chaveUnica, beneficiariosLogin, numeroContrato);
    return pessoa ? [toLinha(pessoa, numeroContrato)] : [];
  });

const toResumo = ({ descricaoContrato, numeroContrato }: Contrato): ContratoResumo => ({
  nome: descricaoContrato,
  numeroContrato,
  cor: getCorAleatoria(),
});

/** The people of a contract, according to the login's data. */
const findNoLogin = (
  beneficiarios: Talvez<Beneficiario[]>,
  numeroContrato: string,
  idFuncionalidade: Talvez<string>,
): Beneficiario[] =>
  (hasBeneficiarios(beneficiarios) ? beneficiarios : []).filter(
    (pessoa) =>
      pessoa.dadosDoContrato?.numeroContrato === numeroContrato && hasAcessoFuncionalidade(pessoa, idFuncionalidade),
  );

/**
 * The member's family group: one section of people for each contract. Members with another profile than the
 * beneficiary's get only the contracts. Uses the server's list, or the login's data if that list is damaged or missing.
 */
export function mapListaByContrato(
  listaIntegracao: unknown,
  contratosLogin: Talvez<Contrato[]>,
  beneficiariosLogin: Talvez<Beneficiario[]>,
  callbackLogin?: Talvez<(secoes: SecaoFamiliar[]) => SecaoFamiliar[]>,
  idFuncionalidade?: Talvez<string>,
  visualizaContratosVazios: Talvez<boolean> = true,
  perfilUsuario?: Talvez<string>,
): SecaoFamiliar[] | ContratoResumo[] {
  const contratos = contratosLogin ?? [];
  const isBeneficiario = !perfilUsuario || perfilUsuario === EnumPerfilUsuario.beneficiario;
  const integracao = isUsable(listaIntegracao, isBeneficiario) ? listaIntegracao : null;
  const findIntegracao = (numero: string) => integracao?.find(({ numeroContrato }) => numeroContrato === numero);

  if (!isBeneficiario) {
    return contratos.filter(({ numeroContrato }) => !integracao || findIntegracao(numeroContrato)).map(toResumo);
  }

  const secoes = contratos.map(({ descricaoContrato, numeroContrato }) => {
    const pessoas = integracao
      ? findIntegracao(numeroContrato)?.beneficiarios
      : findNoLogin(beneficiariosLogin, numeroContrato, idFuncionalidade);
    const data = formatBeneficiarios(pessoas, beneficiariosLogin, numeroContrato);
    return { plano: descricaoContrato, contrato: numeroContrato, data };
  });
  const lista = !integracao && callbackLogin ? callbackLogin(secoes) : secoes;
  return visualizaContratosVazios ? lista : lista.filter(({ data }) => isFilledList(data));
}
