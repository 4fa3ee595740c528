import { createSocket } from 'node:dgram';
import { once } from 'node:events';
import { askTime } from './sntp';

function replyTo(request: Buffer, seconds = 3_976_214_400) {
  const reply = Buffer.alloc(48);
  reply.set([0x24, 2]);
  request.copy(reply, 24, 40);
  reply.writeUInt32BE(seconds, 40);
  reply.writeUInt32BE(2 ** 31, 44);
  return reply;
}

const timeout = 'Timeout waiting for NTP response.';
const noTime = 'The NTP server gave no time.';
const foreign = (request: Buffer) => replyTo(request, 3_000_000_000).fill(7, 24, 32);

test.each<[string, (request: Buffer) => Buffer[], string]>([
  ['a reply', (request) => [replyTo(request)], '2026-01-01T00:00:00.500Z'],
  ['a reply after 2036', (request) => [replyTo(request, 1)], '2036-02-07T06:28:17.500Z'],
  ['a foreign reply first', (request) => [foreign(request), replyTo(request)], '2026-01-01T00:00:00.500Z'],
  ['stratum 0', (request) => [replyTo(request).fill(0, 1, 2)], noTime],
  ['a zero time', (request) => [replyTo(request).fill(0, 40)], noTime],
  ['a short reply', (request) => [replyTo(request).subarray(0, 44)], timeout],
  ['silence', () => [], timeout],
])('%s, and the socket is closed', async (_, answer, expected) => {
  const server = createSocket('udp4').unref();
  server.on('message', (request, { port }) => {
    for (const reply of answer(request)) server.send(reply, port);
  });
  await once(server.bind(0, '127.0.0.1'), 'listening');
  const socket = createSocket('udp4');
  const closed = once(socket, 'close');
  const query = { host: '127.0.0.1', port: server.address().port, timeout: expected === timeout ? 100 : 10_000 };
  const outcome = await askTime(socket, query).then(
    (time) => new Date(time).toISOString(),
    (error) => error.message,
  );
  await closed;
  server.close();
  expect(outcome).toBe(expected);
});
