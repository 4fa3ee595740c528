import type { Talvez } from '../../core/types';

export const EnumFormatoPost = { padrao: 1, galeria: 2, audio: 3, video: 4 } as const;

export interface Foto {
  id_foto: number;
  url: string;
  largura?: Talvez<number | string>;
  altura?: Talvez<number | string>;
  descricao?: Talvez<string>;
}

export interface Arquivo {
  nome_original: string;
  url: string;
  /** Such as "350 Kb". */
  tamanho?: Talvez<string | number>;
}

export interface MetaDado {
  chave: string;
  valor: string;
}

/** A post of the operator's content service. A list's item has only what its card needs. */
export interface Post {
  id: number;
  titulo?: string;
  /** HTML. */
  conteudo?: Talvez<string>;
  foto_principal_url?: Talvez<string>;
  formato?: number;
  galeria_fotos?: Talvez<Foto[]>;
  galeria_arquivos?: Talvez<Arquivo[]>;
  video?: Talvez<{ video_url?: Talvez<string>; embed?: Talvez<string> }>;
  podcast?: Talvez<{ url?: Talvez<string> }>;
  categorias_nomes?: Talvez<string[]>;
  autor?: Talvez<string>;
  /** The day of publication, in the detail. */
  data?: Talvez<string>;
  /** The same in a list. */
  data_publicacao?: Talvez<string>;
  destaque?: number;
  confirmacaoPresenca?: Talvez<{ confirmacao?: boolean; dataConfirmacao?: Talvez<string | number> }>;
  metaDados?: Talvez<MetaDado[]>;
}

export interface PostComEvento extends Post {
  evento?: { local: Talvez<string>; data: Talvez<string> };
}
