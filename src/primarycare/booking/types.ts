import type { Talvez } from '../../core/types';
import type { Codigo } from '../types';

/** The answer of `gravarConsulta`. */
export interface ConsultaGravada {
  agenda?: Talvez<{ dataHora?: Talvez<string> }>;
  paciente?: Talvez<{ nome?: Talvez<string>; telefone?: Talvez<string> }>;
  numeroProtocolo?: Talvez<Codigo>;
}
