import type { Talvez } from '../../core/types';
import type { AgendaAPS } from '../appointment/types';
import type { Codigo, Situacao } from '../types';

interface TipoAtendimento {
  codigo?: Codigo;
  classificacaoTipoAtendimento?: Talvez<{ codigo?: number }>;
}

/** An activity with all its details. */
export interface AtividadeDetalhe {
  codigoAtividade: Codigo;
  codigoAtendimento?: Codigo;
  situacao?: Talvez<Situacao>;
  tipoAtividade?: Talvez<{
    idConteudoOrientacao?: Talvez<Codigo>;
    idformulario?: Talvez<string>;
    modeloDocumento?: Talvez<{ codigo?: Codigo }>;
    curso?: Talvez<{ codigoCurso: Codigo; titulo?: string }>;
  }>;
  tipoAtendimento?: Talvez<TipoAtendimento>;
  /** The attendance to book. The code of its service is the kind of appointment. */
  proximoAtendimento?: Talvez<TipoAtendimento & { servico?: Talvez<{ codigo?: Codigo }> }>;
  agenda?: Talvez<AgendaAPS>;
}
