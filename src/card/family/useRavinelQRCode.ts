import { useCallback } from 'react';
import { formatDefaultDate } from '../../core/helpers/dates';
import type { Beneficiario } from '../../core/member/types';
import type { ChaveBeneficiario } from '../types';
import { useBeneficiario } from '../useBeneficiario';
import { cutName, getNomeSocial } from './replaceVariaveis';

const COM_TOKEN = 2;
const SEM_TOKEN = 3;

/** The text of the QR code. Clinics' readers split it by position, so a missing value leaves an empty field. */
export function buildQRText(beneficiario: Beneficiario, token: string) {
  const { cartao, dadosPessoais, dadosDoPlano } = beneficiario;
  return [
    token ? COM_TOKEN : SEM_TOKEN,
    '01',
    dadosDoPlano?.matricula,
    cartao?.nomeCartao || cutName(dadosPessoais?.nome),
    formatDefaultDate(dadosPessoais?.dataNascimento) || '-',
    dadosPessoais?.sexo?.codigo,
    cartao?.numeroCns,
    formatDefaultDate(cartao?.validade) || '-',
    dadosDoPlano?.redeAtendimento?.codigo,
    dadosDoPlano?.registroAns,
    getNomeSocial(beneficiario),
    token,
  ].join('=');
}

/** Returns the function that makes a person's QR text, or undefined for a person whom the session doesn't have. */
export function useRavinelQRCode({ beneficiario }: { beneficiario: ChaveBeneficiario }) {
  const dados = useBeneficiario(beneficiario);
  return useCallback((token: string) => dados && buildQRText(dados, token), [dados]);
}
