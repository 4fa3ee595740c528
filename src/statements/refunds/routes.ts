import type { FuncionalidadeParams, RegistroParams } from '../../core/navigation/routes';
import type { DetalheSolicitacaoParams } from '../../requests';
import type { Extratos, OrigemHistorico } from '../merged/types';
import type { AnexoDespesa, RegistroReembolso } from './types';

export type ReembolsoRoutes = {
  ListaReembolsos: FuncionalidadeParams | undefined;
  HistoricoReembolso: { listaReembolso: Extratos<RegistroReembolso> } & OrigemHistorico;
  Detalhe_10: Partial<Pick<RegistroReembolso, 'idReembolso' | 'numeroGuiaReembolso'>> & RegistroParams;
  /** With the parameters of the detail, and the place of the expense in it. */
  Anexos: ReembolsoRoutes['Detalhe_10'] & { anexos: AnexoDespesa[]; despesa: number };
  DetalheOcorrenciaReembolso: DetalheSolicitacaoParams;
};
