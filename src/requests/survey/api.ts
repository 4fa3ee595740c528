import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { decodeBase64Json } from '../../core/helpers/base64';
import { BaseApi, judgeSending } from '../../core/http';
import type { PayloadEnvioPesquisa, TemplateData, TemplatePesquisa } from './types';

/** Undefined if the record id is missing or damaged. */
export const getTemplateData = (idRegistro: unknown) =>
  typeof idRegistro === 'string' ? decodeBase64Json<TemplateData>(idRegistro) : undefined;

export const fetchTemplate = ({ pesquisaEnvioId = '' }: TemplateData) =>
  new BaseApi().getConfigTemplatePesquisa<TemplatePesquisa>(String(pesquisaEnvioId));

export async function enviarPesquisa(payload: PayloadEnvioPesquisa) {
  const api = new BaseApi(EnumFuncionalidade.TemplatePesquisa);
  const response = judgeSending(
    await api.doRequest({ urlBase: 'pesquisaEnvio', path: '', metodo: 'POST' }, {}, payload),
  );
  return response.status ? { data: response.data, error: null } : { data: null, error: response };
}
