import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import type { ParametrosBoleto } from './types';

export const useConfigBoleto = (options?: Parameters<typeof useConfig>[1]) =>
  useConfig<ParametrosBoleto>(EnumFuncionalidade.Boleto, options);
