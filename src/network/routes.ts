import type { FuncionalidadeParams } from '../core/navigation/routes';
import type { DetalheParams, LocalPrestador } from './detail/format';
import type { PrestadorNoMapa } from './provider/position';
import type { PrestadorDetalhe } from './provider/types';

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
  MapaPrestador: { prestadores: PrestadorNoMapa[] };
  DetalhePrestador: DetalheParams;
  DetalhePrestadorEspecialidades: PrestadorDetalhe;
  DetalhePrestadorHorariosAtendimento: PrestadorDetalhe;
  DetalhePrestadorPlanos: PrestadorDetalhe;
  DetalhePrestadorCorpoClinico: PrestadorDetalhe;
  DetalhePrestadorMaisInformacoes: PrestadorDetalhe;
  MapaDetalhePrestador: { locations: LocalPrestador[] };
};

export type PickerRoute = Extract<keyof RedeRoutes, `Selecao${string}`>;
