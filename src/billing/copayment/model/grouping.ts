import { EnumTipoUsuario } from '../../../core/member/types';
import type { Talvez } from '../../../core/types';
import type { RegistroCoparticipacao, Registros, Versao } from '../types';
import { somaValorCoparticipacao, somaValorServico } from './amounts';

export const EnumTipoAgrupamentoExtrato = { beneficiario: 1, tipoServico: 2 } as const;

const isPorTipoServico = (agrupamento: unknown) => agrupamento === EnumTipoAgrupamentoExtrato.tipoServico;

/** If the records are grouped by service type, each one must show the person's name. */
export const visualizarNomeBeneficiario = isPorTipoServico;

export const visualizarValor = (parametro: unknown) => Boolean(parametro);

/** Groups the records by the value of a field, in order of first appearance. Empty values form a group too. */
export function groupByKey<Item, Campo extends keyof Item>(lista: readonly Item[], campo: Campo) {
  const grupos = new Map<Item[Campo], Item[]>();
  for (const item of lista) {
    const grupo = grupos.get(item[campo]);
    if (grupo) grupo.push(item);
    else grupos.set(item[campo], [item]);
  }
  return grupos;
}

/** The distinct values of a field. */
export const mapKeys = <Item, Campo extends keyof Item>(lista: readonly Item[], campo: Campo) => [
  ...groupByKey(lista, campo).keys(),
];

export const getLabelTipoUsuario = (codigo: Talvez<string | number>): string =>
  Object.entries(EnumTipoUsuario).find(([conhecido]) => conhecido === codigo)?.[1] ?? '';

const getLabelByType = (registro: RegistroCoparticipacao, agrupamento: unknown) =>
  isPorTipoServico(agrupamento)
    ? { title: registro.descricaoTipoServico ?? '', subtitle: '' }
    : { title: registro.nomeBeneficiario ?? '', subtitle: getLabelTipoUsuario(registro.idTipoUsuario) };

const groupByTipo = (lista: Registros, agrupamento: unknown) => [
  ...groupByKey(lista, isPorTipoServico(agrupamento) ? 'idTipoServico' : 'chaveUnica'),
];

const formatBy = (agrupamento: number) => (lista: Registros, versao: Versao) =>
  groupByTipo(lista, agrupamento).map(([, registros]) => ({
    ...getLabelByType(registros[0], agrupamento),
    data: registros.map((registro): RegistroCoparticipacao => ({ ...registro, versaoConfiguracaoIntegracao: versao })),
    versaoConfiguracaoIntegracao: versao,
    totalServico: somaValorServico(registros, versao),
    totalCoparticipacao: somaValorCoparticipacao(registros, versao),
  }));

const formatByBeneficiario = formatBy(EnumTipoAgrupamentoExtrato.beneficiario);
const formatByTipoServico = formatBy(EnumTipoAgrupamentoExtrato.tipoServico);

/** The sections of a statement. */
export const mapListaByTipoAgrupamento = (lista: Registros, agrupamento: unknown, versao: Versao = 1) =>
  isPorTipoServico(agrupamento) ? formatByTipoServico(lista, versao) : formatByBeneficiario(lista, versao);

export type GrupoExtrato = ReturnType<typeof mapListaByTipoAgrupamento>[number];

export const somaValorTotalPorAgrupador = (lista: Registros, agrupamento: unknown, versao: Versao = 1) =>
  groupByTipo(lista, agrupamento).map(([id, registros]) => ({
    id,
    ...getLabelByType(registros[0], agrupamento),
    valorTotalServico: somaValorServico(registros, versao),
    valorTotalCoparticipacao: somaValorCoparticipacao(registros, versao),
  }));
