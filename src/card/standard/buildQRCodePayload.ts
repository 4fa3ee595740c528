import { formatToApiDateHourFromDate } from '../../core/helpers/dates';
import { asList, findValueIntoObject } from '../../core/helpers/values';
import { appInfo } from '../../core/http/appInfo';
import type { ModeloCartaoVirtual } from '../../core/member/cardModels';
import type { Beneficiario } from '../../core/member/types';
import { findCustom } from './replaceValuesHtmlCarteirinha';

/** The standard card's QR text: the values that the model names, unmasked, as JSON. */
export function buildQRCodePayload(qrCode: ModeloCartaoVirtual['qrCode'], beneficiario: Partial<Beneficiario>): string {
  const payload: Record<string, unknown> = {};
  for (const { descricao, valor } of asList(qrCode?.variaveis)) {
    payload[descricao] = findValueIntoObject<unknown>(beneficiario, valor);
  }
  for (const { descricao, chave } of asList(qrCode?.custom)) {
    const entrada = findCustom(beneficiario, chave);
    if (entrada) payload[descricao] = entrada.valor;
  }
  payload.sistema = { data: formatToApiDateHourFromDate(new Date()), nome: appInfo.appName };
  return JSON.stringify(payload);
}
