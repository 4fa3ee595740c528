import { startServices } from '../../../services/index';
import { cleanSettings } from './settings';

test.each([
  ['a switch as text', { utilizaTelecare: 'true', ativo: ' False ' }, { utilizaTelecare: true, ativo: false }],
  ['a switch as number', { exibeHeader: 0, botaoEntrarAtivo: '1' }, { exibeHeader: false, botaoEntrarAtivo: true }],
  ['a number', { maxMesesFuturo: 0, AberturaWebviewMobile: '1' }, { maxMesesFuturo: 0, AberturaWebviewMobile: '1' }],
  ['a text', { textos: { titulo: 'true' }, nome: 'Verdadeiro' }, { textos: { titulo: 'true' }, nome: 'Verdadeiro' }],
  ['a tab', { tabBar: [{ id: 0, loginObrigatorio: 'true' }] }, { tabBar: [{ id: '0', loginObrigatorio: true }] }],
  ['a box', { slots: [{ padrao: { tipo: 8001 } }] }, { slots: [{ padrao: { tipo: '8001' } }] }],
  ["a server's id", { idOperadora: 4101, idTipoOcorrencia: 31 }, { idOperadora: 4101, idTipoOcorrencia: 31 }],
  ['a colour', { corIcone: ' 0B7A75', corLabel: 'fff' }, { corIcone: '#0B7A75', corLabel: '#ffffff' }],
  ['what is missing', { exibeHeader: null, corIcone: null }, { exibeHeader: null, corIcone: null }],
])('%s is what the operator means', (_, written, meant) => {
  expect(cleanSettings(written)).toEqual(meant);
});

test('all switches of the sample operators are known as such, so that they may be written as 0 and 1', async () => {
  const { operators, close } = await startServices();
  await close();
  const plain = JSON.stringify(operators);
  const written = JSON.parse(plain, (_, value) => (typeof value === 'boolean' ? Number(value) : value));
  expect(cleanSettings(written)).toEqual(JSON.parse(plain));
});
