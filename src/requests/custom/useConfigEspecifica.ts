import { useState } from 'react';
import { getConfigVersion } from '../../core/config';
import { BaseApi } from '../../core/http';
import { useSelector } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import { useAnswer } from '../../platform/answer/useAnswer';
import type { ConfigEspecifica } from './types';

type Response = ResponseApi<ConfigEspecifica>;

/**
 * Loads the configuration each time the screen opens. It isn't stored. After a change of the general configuration it loads
 * again, while the screen keeps what it has.
 */
export function useConfigEspecifica(idFuncionalidade: string) {
  const versao = useSelector(getConfigVersion);
  const [attempt, setAttempt] = useState(0);
  const opening = `${idFuncionalidade} ${attempt}`;
  const answer = useAnswer<Response>(`${opening} ${versao}`, () =>
    new BaseApi(idFuncionalidade).getConfigFuncionalidadeDetalhe({}, { idFuncionalidade }),
  );
  const [last, setLast] = useState<{ opening: string; answer: Response }>();
  const kept = last?.opening === opening ? last.answer : undefined;
  if (answer && answer !== kept && (answer.status || !kept?.status)) setLast({ opening, answer });
  const response = kept ?? answer;

  return {
    config: response?.status ? response.data : null,
    loading: !response,
    error: response && !response.status ? response : null,
    refetch: () => setAttempt(attempt + 1),
  };
}
