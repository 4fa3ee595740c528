import type { Beneficiario } from '../../core/member/types';

const ROOM_FOR_A_NAME = 25;

export const cutName = (nome?: string) => [...(nome ?? '')].slice(0, ROOM_FOR_A_NAME).join('');

export const getNomeSocial = ({ cartao, dadosPessoais }: Beneficiario) =>
  cartao?.nomeSocialCartao || cutName(dadosPessoais?.nomeSocial);
