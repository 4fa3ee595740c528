import type { Talvez, Textos } from '../../core/types';
import { isNotEmpty, joinParts } from '../provider/texts';
import type { PrestadorDetalhe } from '../provider/types';

const unknown = 'Não informado';

const formatValue = (value: Talvez<string>) => (isNotEmpty(value) ? value : unknown);

function getValueBoolean(value: Talvez<string>) {
  if (!isNotEmpty(value)) return unknown;
  return value === 'S' ? 'Sim' : 'Não';
}

/** A person's CPF is not for showing. */
const isValidCnpj = (value: Talvez<string>) => String(value).replace(/\D/g, '').length === 14;

export function formatInformacoesPrestador(detalhe: PrestadorDetalhe, textos: Talvez<Textos>) {
  const conselho = joinParts(' - ', detalhe.sigla_conselho_regional, detalhe.numero_conselho_regional);
  return [
    { descricao: 'Nome fantasia', value: formatValue(detalhe.nome_prestador) },
    { descricao: 'Razão Social', value: formatValue(detalhe.razao_social) },
    ...(isValidCnpj(detalhe.cpf_cnpj) ? [{ descricao: 'CNPJ', value: formatValue(detalhe.cpf_cnpj) }] : []),
    { descricao: 'Responsável Técnico', value: formatValue(detalhe.nome_responsavel_tecnico) },
    { descricao: 'Conselho Regional CRM', value: formatValue(conselho) },
    { descricao: 'Acessibilidade', value: getValueBoolean(detalhe.acessibilidade) },
    { descricao: 'Atendimento 24 horas', value: getValueBoolean(detalhe.atend_24_horas) },
    { descricao: 'Regime de atendimento', value: formatValue(detalhe.regime_atendimento) },
    { descricao: textos?.labelBotaoSelecaoTipoPrestador ?? '', value: formatValue(detalhe.tipo_prestador) },
    { descricao: 'Tipo de Estabelecimento', value: formatValue(detalhe.tipo_estabelecimento) },
    { descricao: 'Observações', value: formatValue(detalhe.observacoes) },
  ];
}
