import type { FamiliarLinha, SecaoFamiliar } from '../../core/member';
import { type EntradaFamiliar, isFilledList } from './records';
import { isContrato } from './selection';

// What is chosen in a family filter is one list of people and of whole contracts.

type Selecao = readonly EntradaFamiliar[] | null | undefined;

const asList = (selecionado: Selecao) => (isFilledList<EntradaFamiliar>(selecionado) ? selecionado : []);

/** A person who is taken out leaves the others of the contract chosen one by one. */
export function toggleBeneficiario(selecionado: Selecao, pessoa: FamiliarLinha): EntradaFamiliar[] {
  const lista = asList(selecionado);
  if (!lista.some(({ id }) => id === pessoa.id)) return [...lista, pessoa];
  return lista.filter((entrada) => entrada.id !== pessoa.id && !isContrato(entrada, pessoa.numeroContrato));
}

/** A contract comes and goes with all its people. */
export function toggleContrato(selecionado: Selecao, secao: SecaoFamiliar): EntradaFamiliar[] {
  const lista = asList(selecionado);
  const { contrato, data } = secao;
  if (lista.some((entrada) => isContrato(entrada, contrato))) {
    return lista.filter((entrada) => !isContrato(entrada, contrato) && entrada.numeroContrato !== contrato);
  }
  const outros = data.filter((pessoa) => !lista.some(({ id }) => id === pessoa.id));
  return [...lista, { ...secao, data: null }, ...outros];
}
