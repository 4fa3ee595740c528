import type { Talvez } from '../../core/types';

/** A manual or magazine as the server sends it. */
export interface Publicacao {
  id_area_manuais: number | string;
  descricao?: Talvez<string>;
  /** In the detail's answer only. */
  nome_categoria?: Talvez<string>;
  data_inicial?: Talvez<string>;
  /** Megabytes. */
  arquivo_tamanho?: Talvez<number | string>;
  arquivo_url?: Talvez<string>;
  capa_url?: Talvez<string>;
}

export interface Area {
  titulo?: Talvez<string>;
  manuais_revistas?: Talvez<Publicacao[]>;
}
