import type { LadoCartao } from '../../core/member/cardModels';
import type { Beneficiario } from '../../core/member/types';
import { replaceVariaveis } from '../family/replaceVariaveis';
import { buildQRText } from '../family/useRavinelQRCode';
import { buildQRCodePayload } from '../standard/buildQRCodePayload';
import { replaceValuesHtmlCarteirinha } from '../standard/replaceValuesHtmlCarteirinha';
import { aplicaMascara } from './placeholders';

/** The tables write a placeholder as «name». */
const template = (text: string) => text.replace(/«(.+?)»/g, (_, name) => `\${${name}}`);

const beneficiario: Beneficiario = {
  chaveUnica: '1',
  zero: 0,
  dadosPessoais: { nome: "D'Ó <b>$&", nomeSocial: 'Abcdefghijklmnopqrstuvwx&zabcd', cpf: '1234567' },
  dadosDoPlano: { carencias: [{ tipoServico: '</script>&', carencia: '2025-01-31' }] },
  custom: [{ chave: 'cor', valor: '<azul>' }, { chave: 'vazio' }],
};
const nome = 'D&#39;Ó &lt;b&gt;$&amp;';

test.each([
  ['1234567', '###.###-##', '123.456-7'],
  ['123.456-78', '###.###-##', '123.'],
  [undefined, '(##) ####', '('],
  ['aB12-x9', 'AA-N#X', 'aB-12-'],
  ['2024-13-07', '##', '07/13/2024'],
  ['2024-03-07T00:00:00.000Z', '##', '07/03/2024'],
  ['1986-04-19T03:00:00.000Z', '##/##/####', '19/04/1986'],
  ['2024-03-07T14:30:00Z', '####/##', '2024/'],
])('%s under the mask %s', (valor, mascara, masked) => expect(aplicaMascara(valor, mascara)).toBe(masked));

test.each<[string, string, LadoCartao['variaveis'], string]>([
  ['no variables', '«numeroAns»«cartao.nomeCartao»', [], '«numeroAns»«cartao.nomeCartao»'],
  ['names', '«cartao.nomeCartao»|«cartao.nomeSocialCartao»', [{ valor: 'x' }], `${nome}|Abcdefghijklmnopqrstuvwx&amp;`],
  ['a place thrice', '«chaveUnica»|«chaveUnica»|«chaveUnica»', [{ valor: 'chaveUnica' }], '1| |«chaveUnica»'],
  ['a mask', '«dadosPessoais.nome»', [{ valor: 'dadosPessoais.nome', mascara: 'XXXXX' }], 'D&#39;Ó &lt;'],
  ['a broken path', '«cartao.via»', [{ valor: 'cartao.via', mascara: '(##)' }], '('],
  ["the operator's text", '«aviso»|«zero»', [{ valor: 'aviso' }, { valor: 'zero' }], '<b>$&</b>| '],
  [
    'fixed places',
    '«numeroAns»|«urlLogoParceiroVerso»|«contrato.codigoLocalAtendimento»',
    [{ valor: 'x' }],
    '410|a&quot;| ',
  ],
  [
    'waiting periods',
    '«dadosDoPlano.carencias»',
    [{ valor: 'x' }],
    '[{"label":"\\u003c/script>&","value":"31/01/2025"}]',
  ],
])("a family's card with %s", (_, html, variaveis, filled) => {
  const given = { beneficiario, textos: { aviso: '<b>$&</b>' }, numeroAns: '410', logo: 'a"' };
  expect(replaceVariaveis({ ...given, html: template(html), variaveis })).toBe(template(filled));
});

test.each<[string, string, LadoCartao, string]>([
  [
    'a place twice',
    '«dadosPessoais.nome»|«dadosPessoais.nome»',
    { variaveis: [{ valor: 'dadosPessoais.nome' }] },
    `${nome}|«dadosPessoais.nome»`,
  ],
  [
    'empty values',
    '«zero»|«x»',
    { variaveis: [{ valor: 'zero', valorPadrao: '<i>-</i>' }, { valor: 'x' }] },
    '<i>-</i>| ',
  ],
  ['a broken path', '«a.b»', { variaveis: [{ valor: 'a.b', valorPadrao: '12', mascara: '#<br>#' }] }, '1<br>2'],
  ['a missing last key', '«x»', { variaveis: [{ valor: 'x', valorPadrao: '12', mascara: '#-#' }] }, '12'],
  [
    'custom entries',
    '«cor»|«vazio»|«x»',
    { custom: [{ valor: 'cor' }, { valor: 'vazio' }, { valor: 'x' }] },
    '&lt;azul&gt;||«x»',
  ],
])('a standard card with %s', (_, html, face, filled) => {
  const page = replaceValuesHtmlCarteirinha({ ...face, html: template(html) }, beneficiario);
  expect(page).toContain(`<body>${template(filled)}</body>`);
});

test('if the custom values are not a list, their placeholders stay unfilled', () => {
  const face = { html: template('«cor»'), custom: [{ valor: 'cor' }] };
  expect(replaceValuesHtmlCarteirinha(face, JSON.parse('{"custom":{}}'))).toContain(face.html);
});

test("a family's QR text keeps its twelve fields when values are missing", () => {
  const person = { chaveUnica: '1', dadosPessoais: { nome: 'Abcdefghijklmnopqrstuvwxyz' } };
  expect(buildQRText(person, '')).toBe('3=01==Abcdefghijklmnopqrstuvwxy=-===-====');
});

test("the standard card's QR text", () => {
  const variaveis = Object.entries({ cor: 'chaveUnica', zero: 'zero', ausente: 'x', quebrado: 'x.y', sistema: 'zero' });
  const custom = Object.entries({ cor: 'cor', outra: 'x' });
  const qrCode = {
    variaveis: variaveis.map(([descricao, valor]) => ({ descricao, valor })),
    custom: custom.map(([descricao, chave]) => ({ descricao, chave })),
  };
  expect(buildQRCodePayload(qrCode, beneficiario)).toMatch(
    /^\{"cor":"<azul>","zero":0,"quebrado":"","sistema":\{"data":"[\d-]{10} [\d:]{8}","nome":"[^"]+"\}\}$/,
  );
});
