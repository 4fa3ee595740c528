import { formatIfDate } from '../../core/helpers/dates';
import type { Beneficiario, Contrato } from '../../core/member/types';

export interface ItemMaisInfo {
  label: string;
  value?: string;
}

const formatViaTo2Characters = (via?: number | string) => (via ? String(via).padStart(2, '0') : '');

export const itensFrente = (
  { dadosPessoais, dadosDoPlano, cartao }: Beneficiario,
  contrato?: Contrato,
): ItemMaisInfo[] => [
  { label: 'Nascimento', value: formatIfDate(dadosPessoais?.dataNascimento) },
  { label: 'Vigência', value: formatIfDate(dadosDoPlano?.dataInicioVigenciaPlano) },
  { label: 'Cob. Parcial Temp.', value: formatIfDate(dadosDoPlano?.dataFinalCpt) },
  { label: 'via', value: formatViaTo2Characters(cartao?.via) },
  { label: 'Contratante', value: contrato?.empresaContratante?.descricao },
];

export function itensVerso({ cartao }: Beneficiario): ItemMaisInfo[] {
  const risco = cartao?.compartilhamentoRisco;
  if (!risco?.ativo) return [];
  return [
    { label: 'Operadora contratada', value: risco.operadoraOrigem },
    { label: 'Nº registro ANS', value: risco.convenioAnsOrigem },
  ];
}
