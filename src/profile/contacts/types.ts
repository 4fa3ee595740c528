import type { Talvez } from '../../core/types';

export interface ParametrosContatos {
  subtituloTelaInicial: string;
  tituloAtendentePrioritario: string;
  tituloErro: string;
  textoErro: string;
}

export interface Contato {
  /** "telefone", "whatsapp", "link", "email" or "texto_livre"; any other has no action. */
  tipo?: Talvez<string>;
  label?: Talvez<string>;
  value?: Talvez<string>;
}

/** A place or a channel. */
export interface ItemContato {
  ordem?: number | string;
  descricao?: string;
  endereco?: Talvez<string>;
  latitude?: Talvez<number | string>;
  longitude?: Talvez<number | string>;
  contatos?: Talvez<Contato[]>;
}

export interface GrupoContato {
  descricao?: string;
  icone?: string;
  /** The detail has a banner in place of its large title. */
  imagem?: boolean;
  url_imagem?: Talvez<string>;
  /** The number 1 marks the main contact. */
  super_contato?: unknown;
  itens?: Talvez<ItemContato[]>;
}

export interface Coords {
  latitude: number;
  longitude: number;
}

export type ChannelButton = Contato & { tipo: 'telefone' | 'whatsapp' | 'link' | 'email' };

export type MainButton =
  ChannelButton | { tipo: 'endereco'; label: string; value: Coords & Pick<ItemContato, 'endereco'> };

export interface MainContact {
  icon?: string;
  title?: string;
  subtitle?: string;
  buttons: MainButton[];
}
