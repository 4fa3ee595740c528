import { formatDefaultDate } from '../../../core/helpers/dates';
import { formatDefaultValue, toNumber } from '../../../core/helpers/values';
import type { Talvez } from '../../../core/types';
import { formatValorMonetario } from '../model/amounts';
import { getLabelTipoUsuario } from '../model/grouping';
import type { Chave, RegistroCoparticipacao, Versao } from '../types';

export const EnumTipoDados = { valor: 1, quantidade: 2, data: 3, tipoBeneficiario: 4 } as const;

/** Formats a field by its type. A value of unknown type is shown as it is. */
export function formatByType(tipo: number | undefined, valor: Talvez<string | number>, versao: Versao = 1): string {
  switch (tipo) {
    case EnumTipoDados.valor:
      return formatValorMonetario(valor, versao);
    case EnumTipoDados.quantidade:
      return `${formatDefaultValue(valor)} ${toNumber(valor, 0) > 1 ? 'unidades' : 'unidade'}`;
    case EnumTipoDados.data:
      return formatDefaultDate(valor);
    case EnumTipoDados.tipoBeneficiario:
      return getLabelTipoUsuario(valor);
    default:
      return String(valor ?? '');
  }
}

export interface Campo<Registro> {
  label: string;
  key: keyof Registro;
  tipo?: number;
}

/** The fields of a service's detail that stand between its contract and its amounts. */
export const camposServico = [
  { label: 'Número da guia', key: 'numeroGuia' },
  { label: 'Tipo de serviço', key: 'descricaoTipoServico' },
  { label: 'Descrição do procedimento', key: 'descricaoProcedimento' },
  { label: 'Código do procedimento', key: 'codigoProcedimento' },
  { label: 'Prestador', key: 'nomeExecutante' },
  { label: 'Local', key: 'localAtendimento' },
  { label: 'Data', key: 'dataAtendimento', tipo: EnumTipoDados.data },
  { label: 'Beneficiário', key: 'nomeBeneficiario' },
  { label: 'Tipo de beneficiário', key: 'idTipoUsuario', tipo: EnumTipoDados.tipoBeneficiario },
  { label: 'Quantidade', key: 'quantidade', tipo: EnumTipoDados.quantidade },
] satisfies Campo<RegistroCoparticipacao>[];

/** An empty text if there is no value. */
export const labelled = (label: string, value: Chave) => ((value ?? '') === '' ? '' : `${label}${value}`);
