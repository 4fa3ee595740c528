import { useEffect, useEffectEvent, useState } from 'react';
import { BaseApi } from '../../../core/http';
import { store } from '../../../core/store';
import { type CustomKeyField, type FormValues, useAppDataDriver, type useFormulario } from '../../../forms';
import { findConfigFormulario, hasFormData, toStepRecord } from '../accessors';
import {
  getBeneficiarioSelecionadoTemplateSolicitacao,
  getConfigTemplateSolicitacao,
  getDataDriver,
  getTipoSolicitacaoSelecionadoTemplateSolicitacao,
} from '../slice';
import type { StepRecord } from '../types';

type Form = ReturnType<typeof useFormulario>;

/** All data that can fill a form. If the server's part fails to load, `integracao` is missing. */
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
    integracao: status ? (data.data ?? {}) : undefined,
    ...getDataDriver(state),
    ...(hasFormData(previous) && { formulario: previous[0] }),
  };
}

interface Filling {
  json: FormValues;
  /** The form asks for data that the server has of the member, but they didn't arrive. */
  lacksRecord: boolean;
}

const asksRecord = ({ keyCustom, injectedJson }: CustomKeyField) =>
  [keyCustom, injectedJson].some((path) => path?.startsWith('json.integracao.'));

/** The first values of a form; undefined until both the form and the values have loaded. */
export function usePrefill(record: StepRecord, { comunicador, loading, failed }: Form): Filling | undefined {
  const { formatJSON } = useAppDataDriver(String(record.idFuncionalidade ?? ''));
  const [prefill, setPrefill] = useState<Filling & { of: Form['comunicador'] }>();
  const loaded = loading || failed ? undefined : comunicador;

  const fill = useEffectEvent(async (of: Form['comunicador']) => {
    const source = await gatherSource(record);
    const camposFormbuiler = of.getKeyCustomFields();
    const { integracao, ...json } = formatJSON({ camposFormbuiler, ...source });
    // Without it the fields keep their earlier answers. An empty record would say that the server has no data.
    const known = source.integracao ? { ...json, integracao } : json;
    setPrefill({ of, json: known, lacksRecord: !source.integracao && camposFormbuiler.some(asksRecord) });
  });
  useEffect(() => {
    if (loaded) void fill(loaded);
  }, [loaded]);

  return prefill?.of === loaded ? prefill : undefined;
}
