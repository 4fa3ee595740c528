import type { ParametrosFuncionalidade } from '../core/types';

/** One person in one contract. */
export interface ChaveBeneficiario {
  chaveUnica?: string;
  numeroContrato?: string;
}

export interface ParametrosToken {
  tokenAlgoritmo?: string;
  /** Seconds. */
  tokenPeriodo?: string | number;
  tokenDigitos?: string | number;
  tipoEncondingSeed?: string;
  urlNTPServer?: string;
  /** Days for which the server keeps a token's log record. */
  tempoLogTokenCartao?: string | number;
}

export interface ParametrosCartao extends ParametrosToken, ParametrosFuncionalidade {
  utilizaToken?: boolean;
  /** False hides the standard card's button to share it. The other cards have none. */
  exibeCompartilhar?: boolean;
  exibeQRCodeCartaoRavinel?: boolean;
  corFundoTelaCartao?: string;
  corFundoQRCode?: string;
}
