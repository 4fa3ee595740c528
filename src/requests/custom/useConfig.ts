import { useState } from 'react';
import { BaseApi } from '../../core/http';
import type { ResponseApi } from '../../core/types';
import { useAnswer } from '../../platform/answer/useAnswer';
import type { ConfigEspecifica } from './types';

/** Loads the configuration each time the screen opens. It isn't stored. */
export function useConfig(idFuncionalidade: string) {
  const [attempt, setAttempt] = useState(0);
  const response = useAnswer<ResponseApi<ConfigEspecifica>>(`${idFuncionalidade} ${attempt}`, () =>
    new BaseApi(idFuncionalidade).getConfigFuncionalidadeDetalhe({}, { idFuncionalidade }),
  );

  return {
    config: response?.status ? response.data : null,
    loading: !response,
    error: response && !response.status ? response : null,
    refetch: () => setAttempt(attempt + 1),
  };
}
