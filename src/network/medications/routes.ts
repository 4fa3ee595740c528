import type { FuncionalidadeParams } from '../../core/navigation/routes';
import type { Codigo } from '../types';

export type MedicamentoRoutes = {
  BuscaMedicamento: FuncionalidadeParams | undefined;
  ListaPlanos: undefined;
  ListaMedicamentos: { idPlano: Codigo; principioAtivo: string };
  DetalheMedicamento: { idMedicamento: Codigo };
  ListaHistoricoBusca: undefined;
};
