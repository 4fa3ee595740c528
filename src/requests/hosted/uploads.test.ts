import { waitFor } from '@testing-library/react-native';
import { startTestServer } from '../../core/http/testing';
import { uploadNotices } from './uploads';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test('the service of a page is notified of each file with its key in the storage', async () => {
  const { onStartUploadFile, onEndUploadFile } = uploadNotices(`${server.url}/avisos`, { callId: '1' });
  const file = {
    fileKey: 'a.pdf',
    awsFileKey: 'chat/a.pdf',
    location: '',
    fileName: 'Laudo.pdf',
    size: 10,
    ext: 'pdf',
  };
  onStartUploadFile?.(file);
  await waitFor(() => expect(server.received).toHaveLength(1));
  onEndUploadFile?.(file);
  await waitFor(() => expect(server.received).toHaveLength(2));
  expect(server.received.map(({ body }) => body)).toEqual([
    { fileKey: 'chat/a.pdf', callId: '1' },
    { fileKey: 'chat/a.pdf', name: 'Laudo.pdf', size: 10, ext: 'pdf', callId: '1' },
  ]);
});
