import { startServices } from '../../../services/index';
import { cleanSettings } from './settings';

test.each([
  ['a switch as text', { utilizaTelecare: 'true', ativo: ' False ' }, { utilizaTelecare: true, ativo: false }],
  ['a switch as number', { exibeHeader: 0, botaoEntrarAtivo: '1' }, { exibeHeader: false, botaoEntrarAtivo: true }],
  ['a number', { maxMesesFuturo: 0, AberturaWebviewMobile: '1' }, { maxMesesFuturo: 0, AberturaWebviewMobile: '1' }],
  ['a text', { textos: { titulo: 'true' }, nome: 'Verdadeiro' }, { textos: { titulo: 'true' }, nome: 'Verdadeiro' }],
  ['a tab', { tabBar: [{ id: 0, nome: 24, ativo: 'true' }] }, { tabBar: [{ id: '0', nome: '24', ativo: true }] }],
  [
    'a stray space',
    { rota: 'https://a.example ', textos: { a: ' b' } },
    { rota: 'https://a.example', textos: { a: ' b' } },
  ],
  [
    'an address with wrong slashes',
    { rota: 'https:/a.example/b', url: 'http:\\\\a.example', link: 'tel:1', path: '/b' },
    { rota: 'https://a.example/b', url: 'http://a.example', link: 'tel:1', path: '/b' },
  ],
  ['a kind in capitals', { steps: [{ tipo: ' TERMOS' }] }, { steps: [{ tipo: 'termos' }] }],
  ['a box', { slots: [{ padrao: { tipo: 8001 } }] }, { slots: [{ padrao: { tipo: '8001' } }] }],
  ["a server's id", { idOperadora: 4101, idTipoOcorrencia: 31 }, { idOperadora: 4101, idTipoOcorrencia: 31 }],
  ['a colour', { corIcone: ' 0B7A75', corLabel: 'fff' }, { corIcone: '#0B7A75', corLabel: '#ffffff' }],
  ['an empty object', { titulo: {}, tabBar: [{}], textos: { a: {}, b: 'b' } }, { tabBar: [], textos: { b: 'b' } }],
  [
    'a login',
    { login: {}, acesso: { login: { ativo: 0 } } },
    { login: { ativo: true }, acesso: { login: { ativo: false } } },
  ],
  ['a chatbot', { fluxo: {}, exibeHeader: {} }, { fluxo: {} }],
  [
    'what is missing',
    { exibeHeader: null, corIcone: '', fluxo: null, label: false, textos: { a: ' ', b: null, c: 'c' } },
    { label: false, textos: { c: 'c' } },
  ],
  [
    'a "no"',
    { visualizaContratosVazios: null, permiteResponsavelMenorIdade: null },
    { visualizaContratosVazios: false, permiteResponsavelMenorIdade: false },
  ],
  ['an empty path', { relogin: { urlBase: 'relogin', path: ' ' } }, { relogin: { urlBase: 'relogin', path: '' } }],
])('%s is what the operator means', (_, written, meant) => {
  expect(cleanSettings(written)).toStrictEqual(meant);
});

test('settings.ts knows each switch of the sample operators: add the name of a new one to `switches` there', async () => {
  const { operators, close } = await startServices();
  await close();
  const misread = new Set<string>();
  JSON.stringify(operators, (name, value) => {
    const written: Record<string, unknown> = { [name]: typeof value === 'boolean' ? Number(value) : value };
    if (['boolean', 'number'].includes(typeof value) && cleanSettings(written)[name] !== value) misread.add(name);
    return value;
  });
  expect([...misread]).toEqual([]);
});
