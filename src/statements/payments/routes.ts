import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { Chave, ItemProducao } from './types';

interface PagamentoParams {
  chavePagamento?: Chave;
  idRegistro?: Chave;
}

export type PagamentoRoutes = {
  ExtratoPagamento: FuncionalidadeParams | undefined;
  ResumoPagamento: PagamentoParams;
  ProducaoPagamento: PagamentoParams;
  DetalheProducaoPagamento: { detalheProducao: ItemProducao };
  DetalhePagamento: PagamentoParams;
  DetalheRegistroTransacao: { codigoRegistro?: Chave };
  ExtratoAnaliticoPdf: PagamentoParams & { titulo?: string };
};

export const getChavePagamento = ({ chavePagamento, idRegistro }: PagamentoParams) => chavePagamento ?? idRegistro;
