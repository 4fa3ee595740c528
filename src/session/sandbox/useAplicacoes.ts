import { useCallback, useEffect, useState } from 'react';
import { BaseApi, responseError } from '../../core/http';
import type { ResponseApi } from '../../core/types';
import type { AplicacaoSandbox, RespostaSandbox } from './types';

interface Busca {
  loading: boolean;
  failed: ResponseApi | null;
  aplicacoes: AplicacaoSandbox[];
}

const started: Busca = { loading: true, failed: null, aplicacoes: [] };

async function buscar(token: string | undefined): Promise<Busca> {
  const response = await new BaseApi().getAplicacoesSandbox<RespostaSandbox<AplicacaoSandbox[]>>(token);
  const { status, data } = response;
  if (!status || !data.status) return { ...started, loading: false, failed: response };
  return { loading: false, failed: null, aplicacoes: Array.isArray(data.data) ? data.data : [] };
}

/** The applications that belong to a login. */
export function useAplicacoes(token: string | undefined) {
  const [busca, setBusca] = useState(started);
  const load = useCallback(() => {
    setBusca(started);
    buscar(token)
      .catch(() => ({ ...started, loading: false, failed: responseError() }))
      .then(setBusca);
  }, [token]);
  useEffect(load, [load]);
  return { ...busca, load };
}
