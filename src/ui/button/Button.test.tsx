import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { composeApplication } from '../../app/composition';
import type { ButtonVariant } from '../../core/alert/slice';
import { setEsquemaCorSuccess } from '../../core/colourScheme/slice';
import { store } from '../../core/store';
import { draw, testScheme } from '../testing';
import { Button } from './Button';

const Icon = ({ fill }: { fill?: string }) => <Text style={{ color: fill }}>ícone</Text>;

beforeAll(async () => {
  await composeApplication();
  store.dispatch(setEsquemaCorSuccess(testScheme));
});

test.each<[ButtonVariant | undefined, object, string]>([
  [undefined, { backgroundColor: '#0B7A75' }, '#FFFFFF'],
  ['secundario', { backgroundColor: '#E3F2F1' }, '#075E5A'],
  ['negativo', { backgroundColor: '#B3261E' }, '#FFFFFE'],
  ['secundarioBorda', { backgroundColor: 'transparent', borderWidth: 1, borderColor: '#075E5A' }, '#075E5A'],
  ['link', { backgroundColor: 'transparent' }, '#075E5A'],
])('variant %s has the colours of the operator', async (variant, box, label) => {
  await draw(
    <Button variant={variant} Icon={Icon}>
      Entrar
    </Button>,
  );
  expect(screen.getByRole('button')).toHaveStyle({ ...box, minHeight: 40, borderRadius: 6 });
  expect(screen.getByText('Entrar')).toHaveStyle({ color: label, fontSize: 15, fontFamily: 'OpenSans-SemiBold' });
  expect(screen.getByText('ícone')).toHaveStyle({ color: label });
});

test('a new scheme recolours a button that is shown', async () => {
  await draw(<Button>Entrar</Button>);
  await act(() =>
    store.dispatch(setEsquemaCorSuccess({ ...testScheme, botaoPrincipal: { corBotaoPrincipal: '#6A1B9A' } })),
  );
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#6A1B9A' });
});

test('a disabled button fades and ignores presses; its icon can stand after the label', async () => {
  const press = jest.fn();
  await draw(
    <Button disabled onPress={press} Icon={Icon} iconPosition="right">
      Enviar
    </Button>,
  );
  await fireEvent.press(screen.getByText('Enviar'));
  expect(press).not.toHaveBeenCalled();
  expect(screen.getByRole('button')).toHaveStyle({ opacity: 0.3 });
  expect(screen.getAllByText(/./).map(({ children }) => children[0])).toEqual(['Enviar', 'ícone']);
});
