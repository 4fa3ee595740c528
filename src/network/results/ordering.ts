import type { FiltroComponent } from '../../ui/filters/records';
import type { RegiaoParams } from '../region';

const EnumFiltro = { ordenacao: '1' } as const;
const ordenacaoOptions = { alfabetica: 1, distancia: 2 } as const;

const alfabetica = { id: 1, valor: ordenacaoOptions.alfabetica, descricao: 'Ordenação alfabética (A-Z)' };
const distancia = { id: 2, valor: ordenacaoOptions.distancia, descricao: 'Menor distância' };
const orderOptions = [alfabetica, distancia];

const orderedBy = (padrao: (typeof orderOptions)[number]): FiltroComponent[] => [
  {
    id: EnumFiltro.ordenacao,
    titulo: 'Ordenar por',
    tipo: 'radio',
    acessoRapido: true,
    opcoes: orderOptions,
    padrao,
    selecionado: padrao,
  },
];

/** These two only return the filter with the ordering selected; the caller has to apply it. */
export const setOrdemDistanciaConfig = () => orderedBy(distancia);
export const setOrdemAlfabeticaConfig = () => orderedBy(alfabetica);

export const isSearchingByLocation = ({ lat, lon, idEstado }: RegiaoParams) => Boolean(lat && lon && !idEstado);

/** Without the phone's position there are no distances to order by. */
export const shouldShowFiltros = (hasPosition: boolean, filtros: FiltroComponent[]) =>
  hasPosition && filtros.length > 0;

/** The selected ordering as the request sends it; undefined if none is selected. */
export function formatOrdem([filtro]: FiltroComponent[]) {
  const valor = filtro?.tipo === 'radio' ? filtro.selecionado?.valor : undefined;
  if (!valor) return undefined;
  return { orderDist: valor === ordenacaoOptions.distancia, orderAlfa: valor === ordenacaoOptions.alfabetica };
}
