import { links } from '../../platform/links';
import { handlerButton } from '.';

const open = jest.spyOn(links, 'open').mockResolvedValue();
beforeEach(() => open.mockClear());

test.each([
  ['telefone', '(48) 3000-4101', ['tel://4830004101']],
  ['telefone', '0800 000.4102', ['tel://08000004102']],
  ['whatsapp', '(048) 90000-4101', ['https://conversa.example/5548900004101']],
  ['whatsapp', '+55 (48) 90000-4101 / 90000-4102', ['https://conversa.example/5548900004101']],
  ['whatsapp', 'em breve', []],
  ['link', 'a.example/B', ['https://a.example/B']],
  ['link', 'http://a.example', ['http://a.example']],
  ['link', 'HTTPS://a.example/B', ['https://a.example/B']],
  ['email', 'oi@a.example', ['mailto:oi@a.example']],
])('%s "%s" opens %j', async (type, value, opened) => {
  await handlerButton({ type, value });
  expect(open.mock.calls.flat()).toEqual(opened);
});

test('an unknown type of contact throws, as does a link that no application can open', async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValueOnce(false);
  await expect(handlerButton({ type: 'link', value: 'a.example' })).rejects.toThrow('Link não suportado');
  await expect(handlerButton({ type: 'endereco', value: 'Rua A' })).rejects.toThrow('Tipo de ação invalida');
  expect(open).not.toHaveBeenCalled();
});
