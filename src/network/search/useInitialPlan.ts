import { useEffect, useState } from 'react';
import { getIdOperadora } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { asList } from '../../core/helpers/values';
import { BaseApi } from '../../core/http';
import { getBeneficiarios } from '../../core/member/slice';
import { type RootState, store } from '../../core/store';
import { getConfigRedeCredenciada } from '../config';
import { formatFiltroPlanos, formatMeuPlano, formatPlanoOperadora } from '../plans';
import { getPlanoBuscaRede, setPlanoInicial } from '../state';
import type { Plano, PlanoOperadora } from '../types';
import { hasSelectedPlano } from './checks';

/** The plan that can be chosen without asking, or null. After a failed request the member chooses. */
async function findOnlyPlan(state: RootState): Promise<Plano | null> {
  if (hasSelectedPlano(getPlanoBuscaRede(state))) return null;
  const beneficiarios = getBeneficiarios(state);
  if (beneficiarios?.length === 1) return formatMeuPlano(beneficiarios[0]);

  const { rotas, parametros } = getConfigRedeCredenciada(state);
  const payload = { idOperadora: getIdOperadora(state), ...formatFiltroPlanos(beneficiarios, parametros) };
  const api = new BaseApi(EnumFuncionalidade.RedeCredenciada);
  const response = await api.doRequest<{ data?: PlanoOperadora[] }>(rotas?.listaPlanos, {}, payload);
  const planos = response.status ? asList(response.data?.data) : [];
  return planos.length === 1 ? formatPlanoOperadora(planos[0]) : null;
}

/** Chooses the plan if there is only one. Returns true until it is known whether there is. */
export function useInitialPlan(configurado: boolean) {
  const [pending, setPending] = useState(true);

  useEffect(() => {
    if (!configurado) return;
    let wanted = true;
    setPending(true);
    void findOnlyPlan(store.getState()).then((plano) => {
      if (!wanted) return;
      if (hasSelectedPlano(plano)) store.dispatch(setPlanoInicial(plano));
      setPending(false);
    });
    return () => {
      wanted = false;
    };
  }, [configurado]);

  return pending;
}
