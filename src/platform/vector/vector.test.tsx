import { render, waitFor } from '@testing-library/react-native';
import { files } from '../files/index.web';
import { SvgFile } from './index.web';

const path = `${files.cacheDirectory}/icone.svg`;

const drawFile = async (content: string) => {
  await files.writeText(path, content);
  const onError = jest.fn();
  const screen = await render(
    <SvgFile uri={`file://${path}`} width={24} fill="#0a7d8c" onError={onError} testID="icone" />,
  );
  return { screen, onError };
};

test('an SVG file is drawn in the given width and colour, and keeps its own height', async () => {
  const { screen, onError } = await drawFile('<svg width="10" height="12"><path d="M0 0h10v12z"/></svg>');
  const picture = await waitFor(() => screen.getByTestId('icone'));
  expect(picture.props).toMatchObject({ bbWidth: 24, bbHeight: 12 });
  expect(onError).not.toHaveBeenCalled();
});

test.each(['<html><body>Entre na rede</body></html>', 'Not found', '<svg><path', ''])(
  'a file that holds "%s" is a failure',
  async (content) => {
    const { screen, onError } = await drawFile(content);
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
    expect(screen.queryByTestId('icone')).toBeNull();
  },
);
