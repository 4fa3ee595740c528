import type { Talvez } from '../../core/types';

export interface PacienteCabine {
  chaveUnica: string;
  numeroContrato?: string;
  integracao?: unknown;
}

export type DadosContato = Record<string, unknown>;

export interface PedidoCabine {
  idCabine: string | null;
  paciente: PacienteCabine | null;
  dadosContato: DadosContato | null;
}

export interface Indicador {
  titulo?: string;
  valor?: Talvez<string | number>;
  descricao?: string;
}

export interface DetalhesCabine {
  titulo?: string;
  subtitulo?: string;
  descricao?: string;
  filaEspera?: Talvez<Indicador>;
  tempoEspera?: Talvez<Indicador>;
}
