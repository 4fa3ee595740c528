import { useState } from 'react';
import { setPeriodo } from '../../billing';
import { type useConfig, useFetchData } from '../../core/hooks';
import type { ResponseApi, Talvez } from '../../core/types';
import { buildExtrato, failedExtrato } from './extrato';
import type { Extrato, Filtros, ParametrosUtilizacao, RespostaUtilizacao } from './types';

interface Question {
  /** Missing until the member has chosen a period. */
  filtros?: Filtros;
  /** Shows an overlay over the old statement instead of the skeleton. */
  reload: boolean;
  /** A new `turn` asks the server again, even for the same period. */
  turn: number;
}

/**
 * The statement of the chosen period. Without a choice each load asks for the current month. Until it arrives the old one
 * stays, because the month band needs its month.
 */
export function useExtrato(config: ReturnType<typeof useConfig<ParametrosUtilizacao>>) {
  const [question, setQuestion] = useState<Question>({ reload: false, turn: 0 });
  const [answer, setAnswer] = useState<{ extrato: Extrato; error: ResponseApi | null }>();
  const { filtros, reload, turn } = question;
  const { dataInicial, dataFinal } = filtros ?? setPeriodo();
  const periodo = { dataInicial, dataFinal };

  const fetchExtrato = (novos?: Filtros, reload = false) =>
    setQuestion((atual) => ({ filtros: novos, reload, turn: atual.turn + 1 }));

  // A new configuration may have other routes and another grouping, so the screen starts from the current month again.
  const [usedConfig, setUsedConfig] = useState(config.configFuncionalidade);
  if (config.configurado && config.configFuncionalidade !== usedConfig) {
    setUsedConfig(config.configFuncionalidade);
    fetchExtrato();
  }

  const { data, loading, error, missingRoute, isRenewing } = useFetchData({
    ...config.route('extrato'),
    subject: turn,
    payload: periodo,
    formatPayloadEntrada: (resposta: Talvez<RespostaUtilizacao>) =>
      buildExtrato(resposta, periodo, config.parametrosFuncionalidade?.tipoAgrupamentoRegistros),
  });

  const isNewAnswer = error ? error !== answer?.error : data !== answer?.extrato;
  if (!loading && isNewAnswer) setAnswer({ extrato: (!error && data) || failedExtrato(periodo), error });

  return {
    extrato: answer?.extrato,
    filtros,
    reloading: loading && reload,
    request: { data, loading, error, missingRoute, isRenewing, fetchData: () => fetchExtrato(filtros) },
    setFiltrosCallback: (novos: Filtros) => fetchExtrato(novos, true),
  };
}
