import { screen } from '@testing-library/react-native';
import { composeApplication } from './app/composition';
import { draw } from './ui/testing';

const mockLoaded = jest.fn();
jest.mock('@native-html/render', () => {
  mockLoaded();
  return jest.requireActual('@native-html/render');
});

beforeAll(() => composeApplication());

test('the code of HTML texts loads with the first one', async () => {
  const { RenderHTML } = require('./components') as typeof import('./components');
  expect(mockLoaded).not.toHaveBeenCalled();
  await draw(<RenderHTML html="<p>Olá</p>" />);
  expect(mockLoaded).toHaveBeenCalled();
  expect(screen.getByText('Olá')).toBeTruthy();
});
