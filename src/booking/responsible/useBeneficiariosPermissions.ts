import { useEffect, useEffectEvent, useState } from 'react';
import { type ContratoPermissoes, getRotasMinhasConsultas, setBeneficiariosPermissoes } from '../../appointments';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { getCorAleatoria } from '../../core/helpers/values';
import { BaseApi } from '../../core/http';
import { getChaveUnica } from '../../core/member/slice';
import { store, useSelector } from '../../core/store';
import type { ResponseApi, Rota, Talvez } from '../../core/types';

const withColours = (contrato: ContratoPermissoes): ContratoPermissoes => ({
  ...contrato,
  beneficiarios: contrato.beneficiarios?.map((membro) => ({ ...membro, cor: getCorAleatoria() })),
});

let newest = 0;

/**
 * Loads the list into the store, even if the screen has closed, but not if another member has logged in meanwhile.
 * Returns the failure, if any.
 */
async function load(rota: Talvez<Rota>): Promise<ResponseApi | null> {
  const turn = ++newest;
  const asker = getChaveUnica(store.getState());
  const api = new BaseApi(EnumFuncionalidade.MinhasConsultas);
  const response = await api.doRequest<{ data?: Talvez<ContratoPermissoes[]> }>(rota ?? undefined);
  if (turn !== newest || asker !== getChaveUnica(store.getState())) return null;
  if (!response.status) return response;
  const { data } = response.data;
  store.dispatch(setBeneficiariosPermissoes(Array.isArray(data) ? data.map(withColours) : []));
  return null;
}

/**
 * The family by contract, with what each person's phone can receive. While it reloads, the stored list stays on screen.
 */
export function useBeneficiariosPermissions() {
  const data = useSelector((state) => state.minhasConsultas.beneficiariosPermissoes);
  const rota = useSelector(getRotasMinhasConsultas)?.permissoesBeneficiarios;
  const missingRoute = !rota;
  const [error, setError] = useState<ResponseApi | null>(null);
  const [running, setRunning] = useState(true);

  const fetchBeneficiarios = async () => {
    setError(null);
    setRunning(true);
    setError(await load(rota));
    setRunning(false);
  };

  const start = useEffectEvent(fetchBeneficiarios);
  useEffect(() => {
    if (!missingRoute) void start();
  }, [missingRoute]);

  return { data, error, loading: running && data.length === 0, missingRoute, fetchBeneficiarios };
}
