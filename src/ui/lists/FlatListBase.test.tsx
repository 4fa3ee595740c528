import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { composeApplication } from '../../app/composition';
import { draw } from '../testing';
import { FlatListBase, SectionListBase, TouchableListItem } from '.';

beforeAll(() => composeApplication());

const ROW_HEIGHT = 50;
const names = Array.from({ length: 500 }, (_, index) => `Linha ${index}`);

let drawn: string[] = [];
beforeEach(() => {
  drawn = [];
  // Lists draw later rows by a timer, which could otherwise fire after the end of a test.
  jest.useFakeTimers();
});

interface LineProps {
  name: string;
  isChosen?: boolean;
  style?: { opacity: number }[];
  getNote?: () => string | undefined;
  onPress?: () => void;
}

function Line({ name, isChosen, style, getNote, onPress }: LineProps) {
  drawn.push(name);
  return (
    <Text style={style} onPress={onPress}>
      {[name, isChosen && 'escolhida', getNote?.()].filter(Boolean).join(' ')}
    </Text>
  );
}

interface ListProps {
  data?: string[];
  row: (name: string) => ReactElement;
}

const common = {
  testID: 'list',
  keyExtractor: (_: string, index: number) => String(index),
  getItemLayout: (_: unknown, index: number) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT }),
};

const Flat = ({ data = names, row }: ListProps) => (
  <FlatListBase {...common} data={data} renderItem={({ item }) => row(item)} />
);

const Sectioned = ({ data = names, row }: ListProps) => (
  <SectionListBase {...common} sections={[{ data }]} renderItem={({ item }) => row(item)} />
);

describe.each([
  ['a flat list', Flat],
  ['a list with sections', Sectioned],
])('%s', (_, List) => {
  test('draws each row only once during scrolling', async () => {
    const row = jest.fn((name: string) => <Line name={name} onPress={() => {}} />);
    await draw(<List row={row} />);
    const size = { width: 400, height: 200 };
    await fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: size } });
    await fireEvent(screen.getByTestId('list'), 'contentSizeChange', 400, names.length * ROW_HEIGHT);
    await fireEvent.scroll(screen.getByTestId('list'), {
      nativeEvent: {
        contentOffset: { x: 0, y: 40 * ROW_HEIGHT },
        contentSize: { width: 400, height: names.length * ROW_HEIGHT },
        layoutMeasurement: size,
      },
    });
    await waitFor(() => screen.getByText('Linha 55'));
    expect(drawn).toEqual([...new Set(drawn)]);
    expect(row).toHaveBeenCalledTimes(drawn.length);
  });

  test('redraws only changed rows, and the others still call the newest handlers', async () => {
    const warn = jest.spyOn(console, 'error');
    const pressed: string[] = [];
    const list = (chosen: string, faded?: string) => (
      <List
        row={(name) => (
          <TouchableListItem action={() => pressed.push(`${chosen}, row`)}>
            <View />
            <Line
              name={name}
              isChosen={name === chosen}
              style={[{ opacity: name === faded ? 0.5 : 1 }]}
              onPress={() => pressed.push(`${chosen}, text`)}
            />
          </TouchableListItem>
        )}
      />
    );
    const { rerender } = await draw(list('Linha 1'));
    drawn = [];
    await rerender(list('Linha 2', 'Linha 3'));
    expect(drawn).toEqual(['Linha 1', 'Linha 2', 'Linha 3']);
    expect(screen.getByText(/escolhida/)).toHaveTextContent('Linha 2 escolhida');
    expect(screen.getByText('Linha 3')).toHaveStyle({ opacity: 0.5 });
    await fireEvent.press(screen.getByText('Linha 0'));
    await fireEvent.press(screen.getAllByRole('button')[0]);
    expect(pressed).toEqual(['Linha 2, text', 'Linha 2, row']);
    expect(warn).not.toHaveBeenCalled();
    warn.mockRestore();
  });

  test('redraws a row if a function that it calls while drawing has changed', async () => {
    const list = (note?: string) => <List row={(name) => <Line name={name} getNote={() => note} />} />;
    const { rerender } = await draw(list());
    await rerender(list('paga'));
    expect(screen.getByText('Linha 0 paga')).toBeOnTheScreen();
  });

  test('an old handler still acts on its own record after the row has changed to another one', async () => {
    const remove = jest.fn();
    const row = (name: string) => <Line name={name} onPress={() => remove(name)} />;
    const { rerender } = await draw(<List data={['Ana', 'Bia']} row={row} />);
    const confirm = screen.getByText('Ana').props.onPress;
    await rerender(<List data={['Bia']} row={row} />);
    confirm();
    expect(remove.mock.calls).toEqual([['Ana']]);
  });
});

test('each drawing of the screen calls renderItem, even if it is the same function', async () => {
  let chosen = '';
  const renderItem = ({ item }: { item: string }) => <Line name={item} isChosen={item === chosen} />;
  const { rerender } = await draw(<FlatListBase data={names} renderItem={renderItem} />);
  chosen = 'Linha 4';
  await rerender(<FlatListBase data={names} renderItem={renderItem} />);
  expect(screen.getByText('Linha 4 escolhida')).toBeOnTheScreen();
});

test('unchanged headers and footers of sections are not redrawn', async () => {
  const sections = [{ data: [] }];
  const list = (isChosen: boolean) => (
    <SectionListBase
      sections={sections}
      renderItem={() => null}
      renderSectionHeader={() => <Line name="Início" isChosen={isChosen} />}
      renderSectionFooter={() => <Line name="Fim" isChosen={!isChosen} />}
    />
  );
  const { rerender } = await draw(list(false));
  await rerender(list(false));
  await rerender(list(true));
  expect(drawn).toEqual(['Início', 'Fim', 'Início', 'Fim']);
});
