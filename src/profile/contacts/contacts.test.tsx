import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { store } from '../../core/store';
import { links } from '../../platform/links';
import { handleContacts } from './handleContacts';
import type { ItemContato } from './types';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

test('the first group marked with the number 1 is the main contact, the others fill two columns in turn', () => {
  const marks = { a: '1', b: 1, c: 1, d: 0 };
  const { contacts, mainContact } = handleContacts(
    Object.entries(marks).map(([descricao, super_contato]) => ({ descricao, super_contato })),
  );
  expect(mainContact).toMatchObject({ title: 'b', buttons: [] });
  expect(contacts).toMatchObject({
    contacts1: [{ descricao: 'a' }, { descricao: 'd' }],
    contacts2: [{ descricao: 'c' }],
  });
});

test.each<[ItemContato, string[]]>([
  [{ latitude: '-1.5', longitude: 2, contatos: [{ tipo: 'email' }, { tipo: 'texto_livre' }] }, ['email', 'endereco']],
  [{ latitude: '0.0', longitude: '-51.07' }, ['endereco']],
  [{ latitude: 1 }, []],
  [{ latitude: 'norte', longitude: 1 }, []],
  [{ latitude: 1, longitude: 0 }, []],
])('the main item %j gives the buttons %j', (item, tipos) => {
  const { mainContact } = handleContacts([{ super_contato: 1, itens: [item, { contatos: [{ tipo: 'link' }] }] }]);
  expect(mainContact?.buttons.map(({ tipo }) => tipo)).toEqual(tipos);
});

test('after a retry a member calls the agent, chooses among the main phones and opens a group', async () => {
  const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('No dialler'));
  await drawTabs(services);
  services.set('contatos/lista', 'lost', 1);
  await openFunctionality('8');
  await screen.findByText('TENTAR NOVAMENTE');
  // A label may come as a number.
  services.set('contatos/lista', { rewrite: (body) => JSON.parse(JSON.stringify(body).replace('"Recepção"', '24')) });
  await press('TENTAR NOVAMENTE');
  const [agent, main] = await screen.findAllByRole('button', { name: 'Ligar' });
  await fireEvent.press(agent);
  await fireEvent.press(main);
  const { list } = store.getState().simpleListActionModal;
  expect(list.map(({ descricao }) => descricao)).toEqual(['Capitais', 'Demais cidades']);
  list[1].action(list[1].value);
  await waitFor(() => expect(open.mock.calls.flat()).toEqual(['tel://48900000001', 'tel://08000004102']));

  await press('Unidades de atendimento');
  await screen.findByText('Travessa do Cais, 12, Vila das Conchas');
  expect(screen.getAllByText('Ver Mapa')).toHaveLength(2);
  await press('Ligar: 24');
  expect(open).toHaveBeenLastCalledWith('tel://4830004110');
  await press('Unidade Centro');
  await waitFor(() => expect(screen.queryByText('24')).toBeNull());
});

test.each([
  ['marina', 'Iara Montevel'],
  ['teo', 'Nenhum contato'],
])('an empty list shows %s "%s"', async (login, text) => {
  await drawTabs(services, login);
  services.set('contatos/lista', { body: { data: [] } });
  await openFunctionality('8');
  expect(await screen.findByText(text)).toBeVisible();
});
