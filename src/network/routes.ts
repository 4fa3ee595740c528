import type { FuncionalidadeParams } from '../core/navigation/routes';

export type RedeRoutes = {
  BuscaRede: FuncionalidadeParams | undefined;
  SelecaoPlano: undefined;
  SelecaoRegiao: undefined;
  SelecaoCidade: undefined;
  SelecaoBairro: undefined;
  SelecaoTipoPrestador: undefined;
  SelecaoEspecialidade: undefined;
  SelecaoSubespecialidade: undefined;
  HistoricoBusca: undefined;
  ListaFavoritos: undefined;
  ListaPrestadores: undefined;
};
