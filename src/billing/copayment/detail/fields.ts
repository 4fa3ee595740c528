import type { RegistroCoparticipacao } from '../types';
import { EnumTipoDados } from './formatByType';

export interface Campo<Registro> {
  label: string;
  key: keyof Registro;
  tipo?: number;
}

/** What the detail of a service tells between its contract and its amounts. */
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
