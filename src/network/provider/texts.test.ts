import {
  formatEspecialidade,
  formatInformacoesPrestador,
  formatListaContatos,
  formatTextToShare,
} from '../detail/format';
import { filterAcreditacoes } from './acreditacoes';
import { formatDistancia, formatEnderecoListPrestador } from './cardTexts';
import { applyTextFormat, formatTextosPrestador } from './textFormat';

test.each([
  ['CLÍNICA DE  OLHOS DA CIDADE', 2, 'Clínica de  Olhos da Cidade'],
  ['DE SÃO ANA-MARIA', 2, 'de são Ana-maria'],
  ['Clínica São José', 1, 'CLÍNICA SÃO JOSÉ'],
  ['Clínica São José', '1', 'CLÍNICA SÃO JOSÉ'],
  ['cLínica', 3, 'cLínica'],
])('%s in the case %i', (text, format, expected) => expect(applyTextFormat(text, format)).toBe(expected));

test('a field without text does not keep the others from being formatted', () => {
  expect(formatTextosPrestador({ id: '1', nome: null, esp: 'mão' }, 1)).toMatchObject({
    nome: null,
    esp: 'MÃO',
    bairro: '',
  });
});

test.each([
  [0, ''],
  [undefined, ''],
  [0.9999, '999 m'],
  [0.001, '1 m'],
  [1, '1.0 km'],
  [1.25, '1.3 km'],
  [1.45, '1.5 km'],
])('%s km read "%s"', (km, expected) => expect(formatDistancia(km)).toBe(expected));

test.each([
  [{ endereco: ' ', numero: '1' }, ''],
  [{ endereco: 'Rua A', numero: '10' }, 'Rua A, 10, '],
  [{ endereco: 'Rua A', complemento: 'Fundos' }, 'Rua A, Fundos, '],
  [{ endereco: 'a'.repeat(34) }, 'a'.repeat(34)],
  [{ endereco: 'a'.repeat(35) }, `${'a'.repeat(35)}...`],
])('the street line of %j', (item, expected) => expect(formatEnderecoListPrestador(item)).toBe(expected));

test('specialties are cut only past 90 characters', () => {
  expect([90, 91].map((length) => formatEspecialidade('a'.repeat(length)).length)).toEqual([90, 93]);
});

test('each badge shows once, in the order of the legends, whether the codes are numbers or texts', () => {
  const legendas = [{ codigo: 1 }, { codigo: '2' }, { codigo: 3 }];
  expect(filterAcreditacoes(legendas, 'B;2,3,A;1,B;2')).toEqual(legendas.slice(0, 2));
});

test.each([
  [{}, [0]],
  [{ telefone_secundario: ' ' }, [0, 2, 3]],
  [{ telefone_primario: '3000-0000', site_url: 'não possui' }, [0, 1, 3]],
])('the contacts of %j', (more, ids) => {
  const detalhe = { endereco: 'Rua A', site_url: 'www.clinica.example', email: 'a@clinica.example', ...more };
  expect(formatListaContatos(detalhe).map(({ id }) => id)).toEqual(ids);
});

test('the shared text leaves out what is missing', () => {
  const detalhe = { nome_prestador: 'Ana', telefone_secundario: '3000-0000', bairro: 'Centro', uf_estado: 'PE' };
  expect(formatTextToShare({ ...detalhe, latitude: '-8,05', longitude: '-34,9' })).toBe(
    'Ana\n3000-0000\nCentro, PE\nhttps://mapas.example/maps?q=-8.05,-34.9\n',
  );
  expect(formatTextToShare({ nome_prestador: 'Ana', latitude: '-8,05' })).toBe('Ana\n');
});

test.each([
  [{ cpf_cnpj: '00.000.001/0001-00' }, 'CNPJ', '00.000.001/0001-00'],
  [{ cpf_cnpj: '000.000.001-00' }, 'CNPJ', undefined],
  [{}, 'Conselho Regional CRM', 'Não informado'],
  [{ numero_conselho_regional: '9' }, 'Conselho Regional CRM', '9'],
  [{ acessibilidade: 'S' }, 'Acessibilidade', 'Sim'],
  [{ acessibilidade: 's' }, 'Acessibilidade', 'Não'],
  [{ acessibilidade: ' ' }, 'Acessibilidade', 'Não informado'],
])('of %j the row %s reads %s', (detalhe, row, expected) => {
  expect(formatInformacoesPrestador(detalhe, {}).find(({ descricao }) => descricao === row)?.value).toBe(expected);
});
