import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import type { ParametrosAutorizacao } from './types';

export const useConfigAutorizacao = () => useConfig<ParametrosAutorizacao>(EnumFuncionalidade.ExtratoAutorizacao);
