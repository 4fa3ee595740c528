import { fireEvent, screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { draw } from '../testing';
import { Sans } from '../text';
import { Tab } from './Tab';

test('one panel shows at a time, and a press on another name opens that one', async () => {
  await composeApplication();
  const change = jest.fn();
  const tabs = [
    { id: 1, name: 'Detalhes' },
    { id: 2, name: 'Andamento' },
  ];
  await draw(
    <Tab tabs={tabs} onTabChange={change}>
      <Tab.Panel id={1}>
        <Sans>primeiro</Sans>
      </Tab.Panel>
      <Tab.Panel id={2}>
        <Sans>segundo</Sans>
      </Tab.Panel>
    </Tab>,
  );
  expect([screen.queryByText('primeiro'), screen.queryByText('segundo')]).toEqual([expect.anything(), null]);
  await fireEvent.press(screen.getByRole('tab', { name: 'Andamento' }));
  expect([screen.queryByText('primeiro'), screen.queryByText('segundo')]).toEqual([null, expect.anything()]);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Andamento');
  expect(change.mock.calls).toEqual([[2]]);
});

test('if the screen passes the open tab, a press alone does not change it', async () => {
  await composeApplication();
  const tabs = ['Atividades', 'Anexos'].map((name, index) => ({ id: index + 1, name }));
  await draw(<Tab tabs={tabs} active={2} />);
  await fireEvent.press(screen.getByRole('tab', { name: 'Atividades' }));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Anexos');
  await screen.rerender(<Tab tabs={tabs} active={1} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Atividades');
});
