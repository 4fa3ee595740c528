import type { DocumentsManagerProps } from '../../../../kelvardi';
import type { PageFile } from '../../hosted/usePageDownload';

export const enumPlataforma = {
  MOBILE: 'mobile',
  WEB_FLOATING_BUTTON: 'web_floating_button',
  WEB_EMBED: 'web_embed',
} as const;

export const COMANDOS = {
  UPLOAD: 'vexo-capturaarquivo',
  FECHAR_CONVERSA: 'vexo-fecharconversa',
  DOWNLOAD: 'vexo-downloadarquivo',
  LOADING: 'vexo-loading',
} as const;

/** Where a conversation's files are stored, and which address is notified of them. */
export interface Captura {
  bucket?: string;
  bucket_path?: string;
  bucket_regiao?: string;
  filesValidation?: DocumentsManagerProps['filesValidation'];
  upload_url?: string;
  delete_url?: string;
  talk_id?: string | number;
}

export type MensagemChatBot =
  | { command: typeof COMANDOS.UPLOAD; data: Captura }
  | { command: typeof COMANDOS.FECHAR_CONVERSA }
  | { command: typeof COMANDOS.DOWNLOAD; data: PageFile }
  | { command: typeof COMANDOS.LOADING; data: { show?: boolean } };
