import type { UploadedDoc } from '../../../kelvardi';
import type { Talvez } from '../../core/types';

export type { AnotacaoOcorrencia } from '../types';

export interface ArquivoConversa extends Omit<UploadedDoc, 'size'> {
  fileKey?: string;
  /** Such as "12 KB". */
  size?: string | number;
}

export type MensagemConversa = {
  msg_id?: number | string;
  timestamp?: Talvez<number>;
  origin?: string;
  from?: Talvez<string>;
} & ({ type: 'file'; data?: Talvez<ArquivoConversa> } | { type?: 'text'; data?: Talvez<{ message?: string }> });
