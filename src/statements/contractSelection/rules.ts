import type { ConfiguracaoFuncionalidade, Talvez } from '../../core/types';
import type { Escolha } from './slice';

type Config = Talvez<ConfiguracaoFuncionalidade>;

const utilizaSelecaoContrato = (config: Config) => Boolean(config?.parametros?.utilizaSelecaoContrato);

export const isReadyToFetch = (config: Config, escolha?: Escolha) =>
  Boolean(config?.idFuncionalidade) && (!utilizaSelecaoContrato(config) || Boolean(escolha));

export const getPayloadExtratoPagamento = (config: Config, escolha?: Escolha) =>
  utilizaSelecaoContrato(config) ? { contrato: { numeroContrato: escolha?.numeroContrato } } : null;
