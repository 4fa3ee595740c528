import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';
import type { DetalheSolicitacaoParams } from '../../requests';
import type { Extratos, OrigemHistorico } from '../merged/types';
import type { AnexoAutorizacao, RegistroAutorizacao } from './types';

export type AutorizacaoRoutes = {
  ListaExtratoAutorizacao: FuncionalidadeParams | undefined;
  Detalhe_31: { idAutorizacao?: string | number } & RegistroParams;
  HistoricoExtratoAutorizacao: { lista: Extratos<RegistroAutorizacao> } & OrigemHistorico;
  DetalheOcorrenciaExtratoAutorizacao: DetalheSolicitacaoParams;
  DetalheAnexo: Pick<AnexoAutorizacao, 'idAnexo' | 'titulo'>;
  ExportarAutorizacao: { idAutorizacao?: string | number; tituloDocumento: string };
};
