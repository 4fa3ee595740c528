import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';
import type { DetalheSolicitacaoParams } from '../../requests';
import type { Extratos, OrigemHistorico } from '../merged/types';
import type { AnexoDespesa, RegistroReembolso } from './types';

export type ReembolsoRoutes = {
  ListaReembolsos: FuncionalidadeParams | undefined;
  HistoricoReembolso: { listaReembolso: Extratos<RegistroReembolso> } & OrigemHistorico;
  Detalhe_10: Partial<Pick<RegistroReembolso, 'idReembolso' | 'numeroGuiaReembolso'>> & RegistroParams;
  Anexos: { anexos: AnexoDespesa[] };
  DetalheOcorrenciaReembolso: DetalheSolicitacaoParams;
};
