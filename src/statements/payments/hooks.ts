import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig, useFetchData } from '../../core/hooks';
import type { ParametrosPagamento } from './types';

export const useConfigPagamento = () => useConfig<ParametrosPagamento>(EnumFuncionalidade.ExtratoPagamento);

/** Loads the record that a screen shows. Another payload means another record, which loads from scratch. */
export function useRegistroPagamento<Data extends object>(routeName: string, payload: object) {
  const config = useConfigPagamento();
  const request = useFetchData<Partial<Data>>({
    ...config.route(routeName),
    payload,
    subject: JSON.stringify(payload),
  });
  const data: Partial<Data> | null = request.data ?? (request.reason ? null : {});
  return { config, request: { ...request, data }, textos: config.textosFuncionalidade };
}
