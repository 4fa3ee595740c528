import { useEffect, useState } from 'react';
import { BaseApi } from '../../core/http';
import type { ResponseApi } from '../../core/types';
import type { ConfigEspecifica } from './types';

/** Loads the configuration each time the screen opens. It isn't stored. */
export function useConfig(idFuncionalidade: string) {
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ question: string; response: ResponseApi<ConfigEspecifica> }>();
  const question = `${idFuncionalidade} ${attempt}`;

  useEffect(() => {
    let current = true;
    new BaseApi(idFuncionalidade)
      .getConfigFuncionalidadeDetalhe({}, { idFuncionalidade })
      .then((response) => current && setAnswer({ question, response }));
    return () => {
      current = false;
    };
  }, [idFuncionalidade, question]);

  const response = answer?.question === question ? answer.response : undefined;
  return {
    config: response?.status ? response.data : null,
    loading: !response,
    error: response && !response.status ? response : null,
    refetch: () => setAttempt(attempt + 1),
  };
}
