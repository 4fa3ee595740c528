import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { draw } from '../testing';
import { DownloadHeader } from '.';

beforeAll(() => composeApplication());

const Stack = createNativeStackNavigator();
const drawHeader = (props: Parameters<typeof DownloadHeader>[0]) =>
  draw(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Boleto">{() => <DownloadHeader title="Boleto" {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

const callback = jest.fn();

test.each([
  ['at hand', { callback }, 'pressed'],
  ['under way', { callback, loading: true, disable: true }, 'inactive'],
  ['switched off', { callback, disable: true }, 'absent'],
  ['not there', {}, 'absent'],
])('the icon of an action that is %s', async (_, props, expected) => {
  callback.mockClear();
  await drawHeader(props);
  const icon = screen.queryByLabelText('Baixar');
  if (icon) await fireEvent.press(icon);
  expect(callback).toHaveBeenCalledTimes(expected === 'pressed' ? 1 : 0);
  expect(icon !== null).toBe(expected !== 'absent');
});
