import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig, useFetchData } from '../../core/hooks';
import type { ParametrosPagamento } from './types';

export const useConfigPagamento = () => useConfig<ParametrosPagamento>(EnumFuncionalidade.ExtratoPagamento);

/** Loads one record for a screen above the list. Another payload is another record. */
export function useRegistroPagamento<Data>(routeName: string, payload: object) {
  const config = useConfigPagamento();
  const request = useFetchData<Data>({ ...config.route(routeName), payload, subject: JSON.stringify(payload) });
  return { config, request, textos: config.textosFuncionalidade };
}
