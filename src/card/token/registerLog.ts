import { addDays } from '../../core/helpers/dates';
import { toNumber } from '../../core/helpers/values';
import { BaseApi } from '../../core/http';
import { getChaveUnica } from '../../core/member/slice';
import { getNetInfo } from '../../core/network/slice';
import { store } from '../../core/store';
import type { ParametrosToken } from '../types';
import type { MadeToken } from './cycle';

const headers = [
  { key: 'App', value: 'Cartão Virtual' },
  { key: 'Operação', value: 'Geração Token' },
];

export interface LogCategory {
  categoria: string;
  subcategoria: string;
}

interface TokenLog extends MadeToken {
  chaveUnicaBeneficiarioSelecionado: string | null;
  parametros: ParametrosToken;
}

/** Reports a token to the server's log, never its seed. A failure is ignored. */
export async function registerLog(log: TokenLog, category?: LogCategory): Promise<void> {
  const state = store.getState();
  const { type, details } = getNetInfo(state);
  await new BaseApi().registerLog({
    ...category,
    headers,
    ttl: addDays(new Date(), toNumber(log.parametros.tempoLogTokenCartao, Number.NaN)),
    payload: {
      ...log,
      chaveUnicaUsuarioLogado: getChaveUnica(state),
      tipoConexao: details?.cellularGeneration ? `${type}/${details.cellularGeneration}` : type,
    },
  });
}
