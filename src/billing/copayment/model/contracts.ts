import type { Talvez } from '../../../core/types';
import type { Registros, Versao } from '../types';
import { somaValorCoparticipacao } from './amounts';
import { getLabelTipoUsuario, groupByKey } from './grouping';

const mapDataClient = (registros: Registros, versao: Versao) => ({
  chaveUnica: registros[0].chaveUnica,
  idContrato: registros[0].idContrato,
  nomeBeneficiario: registros[0].nomeBeneficiario,
  tipoUsuario: getLabelTipoUsuario(registros[0].idTipoUsuario),
  versaoConfiguracaoIntegracao: versao,
  valorTotal: somaValorCoparticipacao(registros, versao),
});

const mapDataContract = (registros: Registros, versao: Versao) => ({
  idContrato: registros[0].idContrato,
  descricaoContrato: registros[0].descricaoContrato,
  versaoConfiguracaoIntegracao: versao,
  valorTotal: somaValorCoparticipacao(registros, versao),
  data: [...groupByKey(registros, 'chaveUnica').values()].map((proprios) => mapDataClient(proprios, versao)),
});

export type EntradaBeneficiario = ReturnType<typeof mapDataClient>;
export type SecaoContrato = ReturnType<typeof mapDataContract>;

/** One section for each contract, with one entry for each of its beneficiaries. */
export function mapListaByContrato(lista: Talvez<Registros>, versao: Versao = 1): SecaoContrato[] {
  if (!Array.isArray(lista)) return [];
  return [...groupByKey(lista, 'idContrato').values()].map((registros) => mapDataContract(registros, versao));
}
