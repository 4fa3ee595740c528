import type { RootState } from '../store';

export interface VariavelCartao {
  /** The path of a value in the beneficiary's record. It is also the name of the placeholder. */
  valor: string;
  mascara?: string;
  valorPadrao?: string;
}

/** One side of a card: a text with placeholders, and the values that replace them. */
export interface LadoCartao {
  html?: string;
  variaveis?: VariavelCartao[];
  custom?: { valor: string; mascara?: string }[];
  background?: string;
}

/** How one kind of card looks. The server may send further fields, which are kept. */
export interface ModeloCartaoVirtual {
  modelo?: string;
  tipo?: number;
  exibeNomePlano?: boolean;
  exibeTipoContratacao?: boolean;
  exibeQRCode?: boolean;
  qrCode?: { variaveis?: { valor: string; descricao: string }[]; custom?: { chave: string; descricao: string }[] };
  utilizarCarencias?: boolean;
  cartaoVirtual?: { frente?: LadoCartao; verso?: LadoCartao };
  [campo: string]: unknown;
}

export const getModelosCartaoVirtual = (state: RootState) => state.cartaoVirtual.data;
