import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig, useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import type { ParametrosPagamento } from './types';

export const useConfigPagamento = () => useConfig<ParametrosPagamento>(EnumFuncionalidade.ExtratoPagamento);

/** Loads one record for a screen above the list, and starts anew when the payload names another one. */
export function useRegistroPagamento<Data extends object>(routeName: string, payload: object) {
  const config = useConfigPagamento();
  const request = useFetchData({
    ...config.route(routeName),
    payload,
    subject: JSON.stringify(payload),
    formatPayloadEntrada: (registro: Talvez<Data>): Partial<Data> => registro ?? {},
  });
  return { config, request, textos: config.textosFuncionalidade };
}
