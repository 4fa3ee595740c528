/*
 * Checks which source reaches the picture library for a given address: stored files through the
 * web `RemoteImage`, remote addresses through `RemoteImageView` alone. The tests read the `source`
 * prop of the labelled element, so no picture has to be downloaded.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { files } from '../files/index.web';
import { RemoteImage } from './index.web';
import { RemoteImageView } from './RemoteImageView';

test('a stored picture is shown by its path, and a missing one keeps its address', async () => {
  const stored = `${files.documentsDirectory}/logo.png`;
  await files.writeBase64(stored, 'iVBORw0KGgo=');
  await render(
    <>
      <RemoteImage uri={`file://${stored}`} accessibilityLabel="Logo" />
      <RemoteImage uri="file:///documents/outro.png" accessibilityLabel="Outro" />
    </>,
  );
  // The stored file is read asynchronously, and until its address is known a plain view without
  // the label stands there.
  await waitFor(() => expect(screen.getByLabelText('Logo').props.source[0].uri).toMatch(/base64,iVBORw0KGgo=$/));
  expect(screen.getByLabelText('Outro').props.source[0].uri).toBe('file:///documents/outro.png');
});

// The second value is the cache key. A signed address changes with each signature, so without such
// a key the same picture would be stored again. The `?` or `&` left over does no harm, as `uri`
// keeps the full address for the request.
test.each([
  ['https://s3.example/foto.jpg', undefined],
  ['https://s3.example/foto.jpg?versionId=2', undefined],
  ['https://s3.example/foto.jpg?X-Amz-Date=1&X-Amz-Signature=a%2Fb', 'https://s3.example/foto.jpg?'],
  ['https://s3.example/foto.jpg?X-Amz-Date=1&X-Amz-Signature=ab#2', 'https://s3.example/foto.jpg?#2'],
  ['https://s3.example/ler?X-Amz-Date=1&arquivo=7&X-Amz-Signature=ab', 'https://s3.example/ler?arquivo=7&'],
])('the phone keeps %s under its address without the signature', async (uri, cacheKey) => {
  await render(<RemoteImageView uri={uri} accessibilityLabel="Foto" />);
  expect(screen.getByLabelText('Foto').props.source).toEqual([{ uri, cacheKey }]);
});

// Only the scheme at the start changes, not the one inside a query.
test.each([
  ['http://a.example/foto.jpg?de=http://b.example', 'https://a.example/foto.jpg?de=http://b.example'],
  ['http://a1.example', 'https://a1.example'],
  ['http://localhost:8190/foto.jpg', 'http://localhost:8190/foto.jpg'],
  ['http://192.168.0.7/foto.jpg', 'http://192.168.0.7/foto.jpg'],
  ['http://[fe80::a]/foto.jpg', 'http://[fe80::a]/foto.jpg'],
  ['data:text/plain,http://a.example', 'data:text/plain,http://a.example'],
])('the phone asks for the picture %s by %s', async (uri, asked) => {
  await render(<RemoteImageView uri={uri} accessibilityLabel="Foto" />);
  expect(screen.getByLabelText('Foto').props.source).toEqual([{ uri: asked }]);
});

test("an address that isn't a text shows no picture", async () => {
  // `JSON.parse` returns `any`, which lets `false` pass where the props demand a string.
  await render(<RemoteImageView uri={JSON.parse('false')} accessibilityLabel="Banner" />);
  expect(screen.getByLabelText('Banner').props.source[0].uri).toBeUndefined();
});
