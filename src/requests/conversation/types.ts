import type { UploadedDoc } from '../../../kelvardi';
import type { Talvez } from '../../core/types';

export interface ArquivoAnotacao extends Partial<UploadedDoc> {
  nome: string;
  /** In the object storage. */
  key?: string;
}

export interface AnotacaoOcorrencia {
  data_registro?: number | string;
  /** Epoch milliseconds. */
  data_atualizacao?: Talvez<number | string>;
  atendente?: Talvez<string>;
  tipo?: number;
  mensagem?: Talvez<string>;
  arquivos?: Talvez<ArquivoAnotacao[]>;
}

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
