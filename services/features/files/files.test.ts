/*
 * Asks a running server for part of a file and checks the status, the bytes and the range it
 * reports.
 */
import { startServices } from '../../index.ts';
import { call } from '../../testing/call.ts';

test('a player gets the part of a file that it asks for', async () => {
  const services = await startServices();
  const { status, headers, text } = await call(`${services.url}/files/zelumar/manual.pdf`, {
    headers: { Range: 'bytes=1-3' },
  });
  // Closed before the expectation, so a failed one leaves no server running.
  await services.close();
  // A PDF begins with `%PDF`, so bytes 1 to 3, both included, are `PDF`.
  expect([status, text, headers['content-range']]).toEqual([206, 'PDF', expect.stringMatching(/^bytes 1-3\/\d+$/)]);
});
