import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { draw } from '../testing';
import { RenderHTML, WebView } from '.';

beforeAll(() => composeApplication());

const find = (type: string) => screen.container.queryAll((element) => element.type === type);

test('a loading view covers a page until it has first loaded', async () => {
  const onLoadEnd = jest.fn();
  await draw(<WebView source={{ html: '<p>Olá</p>' }} onLoadEnd={onLoadEnd} />);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await fireEvent(find('iframe')[0], 'load');
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(onLoadEnd).toHaveBeenCalledTimes(1);
});

test('a picture of unknown size is as wide as the text, with the proportion 4:3', async () => {
  await draw(<RenderHTML html='<img src="https://a.example/f.png" width="50">' contentWidth={300} />);
  await waitFor(() =>
    expect(find('ViewManagerAdapter_ExpoImage')[0]).toHaveStyle({ width: '100%', aspectRatio: 4 / 3 }),
  );
  expect(screen.getByTestId('picture')).toHaveStyle({ width: 300, maxWidth: '100%' });
});
