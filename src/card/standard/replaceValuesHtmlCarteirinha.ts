import { asList, findValueIntoObject } from '../../core/helpers/values';
import type { LadoCartao, VariavelCartao } from '../../core/member/cardModels';
import type { Beneficiario } from '../../core/member/types';
import type { Talvez } from '../../core/types';
import { aplicaMascara, escapeHtml, replaceFirst } from '../templates/placeholders';

type Registro = Partial<Beneficiario>;

const BROKEN_PATH = Symbol('broken path');

const addBodyToHTML = (html: string) => `<!DOCTYPE html>
<html>
<head>
<title>carterinha</title>
<meta name="viewport" content="initial-scale=1.0, maximum-scale=1.0, user-scalable=0">
<meta charset="UTF-8">
<style>html, body { margin: 0; height: 100%; overflow: hidden; }</style>
</head>
<body>${html}</body>
</html>`;

/**
 * The default value is the operator's HTML, so it isn't escaped. The mask applies to it only if the path to the value
 * breaks off before its last part.
 */
function markupOf({ valor, mascara, valorPadrao }: VariavelCartao, beneficiario: Registro): string {
  const value = findValueIntoObject<unknown>(beneficiario, valor, BROKEN_PATH);
  const shown =
    value === BROKEN_PATH ? aplicaMascara(valorPadrao, mascara) : escapeHtml(aplicaMascara(value, mascara) || '');
  return shown || valorPadrao || ' ';
}

const replaceVariaveis = (html: string, variaveis: VariavelCartao[], beneficiario: Registro) =>
  variaveis.reduce((filled, variavel) => replaceFirst(filled, variavel.valor, markupOf(variavel, beneficiario)), html);

export const findCustom = ({ custom }: Registro, chave: string) =>
  asList(custom).find((entrada) => entrada.chave === chave);

const replaceCustom = (html: string, custom: NonNullable<LadoCartao['custom']>, beneficiario: Registro) =>
  custom.reduce((filled, { valor, mascara }) => {
    const entrada = findCustom(beneficiario, valor);
    return entrada ? replaceFirst(filled, valor, escapeHtml(aplicaMascara(entrada.valor, mascara))) : filled;
  }, html);

/** One face of the standard card as a whole document. */
export function replaceValuesHtmlCarteirinha(face: Talvez<LadoCartao>, beneficiario: Registro): string {
  const html = replaceVariaveis(addBodyToHTML(face?.html ?? ''), asList(face?.variaveis), beneficiario);
  return replaceCustom(html, asList(face?.custom), beneficiario);
}
