import { useEffect, useEffectEvent, useState } from 'react';
import { BaseApi } from '../../../core/http';
import { store } from '../../../core/store';
import { type FormValues, useAppDataDriver, type useFormulario } from '../../../forms';
import { findConfigFormulario, hasFormData, toStepRecord } from '../accessors';
import {
  getBeneficiarioSelecionadoTemplateSolicitacao,
  getConfigTemplateSolicitacao,
  getDataDriver,
  getTipoSolicitacaoSelecionadoTemplateSolicitacao,
} from '../slice';
import type { StepRecord } from '../types';

type Form = ReturnType<typeof useFormulario>;

/** All data that can fill a form. If the server's part fails to load, it is left out. */
async function gatherSource({ step, idFuncionalidade, idTipoOcorrencia }: StepRecord) {
  const state = store.getState();
  const beneficiarioSelecionado = getBeneficiarioSelecionadoTemplateSolicitacao(state);
  const idTipoSolicitacao = getTipoSolicitacaoSelecionadoTemplateSolicitacao(state);
  const previous = findConfigFormulario(toStepRecord(getConfigTemplateSolicitacao(state), step - 1))?.formData;
  const { status, data } = await new BaseApi().doRequest<{ data?: object }>(
    { urlBase: 'formPreLoadData', path: '' },
    {},
    { beneficiarioSelecionado, idFuncionalidade, idTipoSolicitacao, idTipoOcorrencia },
  );
  return {
    beneficiarioSelecionado,
    integracao: (status && data.data) || {},
    ...getDataDriver(state),
    ...(hasFormData(previous) && { formulario: previous[0] }),
  };
}

/** The first values of a form; undefined until both the form and the values have loaded. */
export function usePrefill(record: StepRecord, { comunicador, loading, failed }: Form): FormValues | undefined {
  const { formatJSON } = useAppDataDriver(String(record.idFuncionalidade ?? ''));
  const [prefill, setPrefill] = useState<{ of: Form['comunicador']; json: FormValues }>();
  const loaded = loading || failed ? undefined : comunicador;

  const fill = useEffectEvent(async (of: Form['comunicador']) => {
    const source = await gatherSource(record);
    setPrefill({ of, json: formatJSON({ camposFormbuiler: of.getKeyCustomFields(), ...source }) });
  });
  useEffect(() => {
    if (loaded) void fill(loaded);
  }, [loaded]);

  return prefill?.of === loaded ? prefill?.json : undefined;
}
