import { useEffect, useEffectEvent, useState } from 'react';
import { responseError } from '../../core/http';
import type { ResponseApi } from '../../core/types';
import { fetchTemplate } from './api';
import type { TemplateData, TemplatePesquisa } from './types';
import { findScreen } from './useTemplateSolicitacao';

interface Load {
  config?: TemplatePesquisa;
  error?: ResponseApi;
}

/** A record id that can't be read and a template without a first screen count as failed loads. */
async function load(templateData?: TemplateData): Promise<Load> {
  if (!templateData) return { error: responseError() };
  const response = await fetchTemplate(templateData);
  if (!response.status) return { error: response };
  const { steps } = response.data;
  const canOpen = Array.isArray(steps) && steps.every(Boolean) && findScreen(steps[0]);
  return canOpen ? { config: response.data } : { error: responseError() };
}

/** Loads the template of a survey when the screen opens. While it does, there is neither template nor error. */
export function useFetchTemplate(templateData?: TemplateData) {
  const [result, setResult] = useState<Load>({});

  const refetch = () => {
    setResult({});
    void load(templateData).then(setResult);
  };
  const start = useEffectEvent(refetch);
  useEffect(() => start(), []);

  return { ...result, refetch };
}
