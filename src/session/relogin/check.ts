import {
  getReloginIntervaloSolicitaMinutos,
  getReloginNumeroMaximoFalhas,
  getReloginPeriodoMaximoSemReloginMinutos,
  getUtilizaRelogin,
} from '../../core/config';
import { addMinutes } from '../../core/helpers/dates';
import {
  getDataUltimaSolicitacaoRelogin,
  getDataUltimoLogin,
  getDataUltimoRelogin,
  getNumeroTentativasRelogin,
  getSaida,
  hasValidUser,
} from '../../core/member/slice';
import type { RootState } from '../../core/store';

/** The values that every log entry about a relogin includes. */
export const getParametrosRelogin = (state: RootState) => ({
  dataUltimoLogin: getDataUltimoLogin(state),
  dataUltimoRelogin: getDataUltimoRelogin(state),
  dataUltimaSolicitacaoRelogin: getDataUltimaSolicitacaoRelogin(state),
  numerTentativasRelogin: getNumeroTentativasRelogin(state),
  parametros: {
    intervaloSolicitaRelogin: getReloginIntervaloSolicitaMinutos(state),
    numeroMaximoFalhas: getReloginNumeroMaximoFalhas(state),
    periodoMaximoSemRelogin: getReloginPeriodoMaximoSemReloginMinutos(state),
  },
});

/** What to do: nothing, ask for a relogin, or end the session for a reason. */
type ReloginDue = 'nada' | 'solicita' | { motivo: string; data: object };

/** NaN makes every comparison with a missing value false. */
const unknown = Number.NaN;

export function checkRelogin(state: RootState, dataAtual: number): ReloginDue {
  // Not during a logout.
  if (!hasValidUser(state) || !getUtilizaRelogin(state) || getSaida(state)) return 'nada';
  const { dataUltimoLogin, dataUltimoRelogin, dataUltimaSolicitacaoRelogin, ...figures } = getParametrosRelogin(state);
  const { intervaloSolicitaRelogin, numeroMaximoFalhas, periodoMaximoSemRelogin } = figures.parametros;
  const numeroTentativasRelogin = figures.numerTentativasRelogin;
  const base = dataUltimoRelogin ?? dataUltimoLogin;
  if (!base && !dataUltimaSolicitacaoRelogin) return 'solicita';

  const dataMaximaSemRelogin = addMinutes(base ?? unknown, periodoMaximoSemRelogin ?? unknown);
  const metadeNumeroMaximoFalhas = Math.trunc((numeroMaximoFalhas ?? unknown) / 2);
  const data = {
    dataAtual,
    dataUltimoRelogin,
    numeroTentativasRelogin,
    numeroMaximoTentativasRelogin: numeroMaximoFalhas,
  };
  if (dataAtual > dataMaximaSemRelogin.getTime() && numeroTentativasRelogin > metadeNumeroMaximoFalhas)
    return {
      motivo: 'Logout - Ultrapassou o período máximo sem relogin.',
      data: { ...data, dataMaximaSemRelogin, metadeNumeroMaximoFalhas },
    };
  if (numeroTentativasRelogin > (numeroMaximoFalhas ?? unknown))
    return { motivo: 'Logout - Ultrapassou o numero máximo de tentativas de relogin.', data };

  const last = dataUltimaSolicitacaoRelogin ?? base ?? unknown;
  const next = addMinutes(last, intervaloSolicitaRelogin ?? unknown);
  // A last time in the future means that the phone's clock was wrong, so it doesn't count.
  return dataAtual > next.getTime() || last > dataAtual ? 'solicita' : 'nada';
}
