import type { Talvez } from '../../core/types';

export interface Registro {
  idRegistro?: string | number;
  titulo?: string;
  subTitulo?: string;
}

export interface TipoRegistro {
  nome?: string;
  registros?: Talvez<Registro[]>;
}

export interface ParametrosRegistros {
  apresentaDetalhe: unknown;
  tituloErro: Talvez<string>;
  textoErro: Talvez<string>;
  detalheTituloNavegacao: string;
}
