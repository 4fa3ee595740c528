import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { asList } from '../../core/helpers/values';
import { useConfig, useFetchData } from '../../core/hooks';
import type { Numerico, Talvez } from '../../core/types';
import { toSearch } from '../../platform/text/search';
import type { MedicamentoRoutes } from './routes';
import type { GrupoPlanos, Medicamento } from './types';

export const useConfigMedicamento = () =>
  useConfig<{ quantidadeItensHistorico: Numerico }>(EnumFuncionalidade.Medicamento);

/** The calls of this functionality don't carry its id. */
function useRoute(name: string) {
  const { configurado, rota } = useConfigMedicamento().route(name);
  return { configurado, rota };
}

export const usePlanGroups = () =>
  useFetchData({
    ...useRoute('listaPlanos'),
    payload: {},
    formatPayloadEntrada: (data: Talvez<{ vinculoPlano?: GrupoPlanos[] }>) => asList(data?.vinculoPlano),
  });

export const useMedicamentos = ({ idPlano, principioAtivo }: MedicamentoRoutes['ListaMedicamentos']) =>
  useFetchData({
    ...useRoute('listaMedicamentos'),
    subject: `${idPlano}/${principioAtivo}`,
    payload: { idPlano, principioAtivo: toSearch(principioAtivo) },
    formatPayloadEntrada: (data: Talvez<{ medicamentos?: Medicamento[] }>) => asList(data?.medicamentos),
  });

export const useMedicamento = ({ idMedicamento }: MedicamentoRoutes['DetalheMedicamento']) =>
  useFetchData<Medicamento>({ ...useRoute('detalheMedicamento'), subject: idMedicamento, payload: { idMedicamento } });
