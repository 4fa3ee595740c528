import { TIMEOUT_MESSAGE, type TimeQuery } from './types';

/** What the sockets of phones and of Node have in common. */
export interface Socket {
  bind(port: number): unknown;
  send(data: Uint8Array, from: number, length: number, port: number, host: string): unknown;
  close(): unknown;
  on(event: 'listening', listener: () => void): unknown;
  on(event: 'message', listener: (data: Uint8Array) => void): unknown;
  on(event: 'error', listener: (error: Error) => void): unknown;
}

// The packet of RFC 4330.
const LENGTH = 48;
const VERSION_4_CLIENT = 0x23;
const SERVER_MODE = 4;
const STRATUM = 1;
const ORIGINATE = 24;
const TRANSMIT = 40;
const SECONDS_BEFORE_1970 = 2_208_988_800;

/**
 * The server's reply repeats the request's transmit time. A random one shows that the reply belongs to this request.
 */
function makeRequest() {
  const request = new Uint8Array(LENGTH).map((_, index) => (index < TRANSMIT ? 0 : Math.random() * 256));
  request[0] = VERSION_4_CLIENT;
  return request;
}

const answers = (reply: Uint8Array, request: Uint8Array) =>
  reply.length >= LENGTH &&
  (reply[0] & 7) === SERVER_MODE &&
  request.subarray(TRANSMIT).every((byte, index) => byte === reply[ORIGINATE + index]);

/** Undefined if the server refuses to answer or doesn't know the time itself. */
function readTime(reply: Uint8Array): number | undefined {
  const fields = new DataView(reply.buffer, reply.byteOffset, reply.byteLength);
  const seconds = fields.getUint32(TRANSMIT);
  const fraction = fields.getUint32(TRANSMIT + 4);
  if (reply[STRATUM] === 0 || (seconds === 0 && fraction === 0)) return undefined;
  // The count of seconds starts again at 0 in 2036.
  const era = seconds < 2 ** 31 ? 2 ** 32 : 0;
  return (seconds + era - SECONDS_BEFORE_1970 + fraction / 2 ** 32) * 1000;
}

/** Asks for the time over a new socket, and closes it whatever happens. */
export function askTime(socket: Socket, { host, port, timeout }: TimeQuery): Promise<number> {
  const request = makeRequest();
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<number>((resolve, reject) => {
    timer = setTimeout(() => reject(new Error(TIMEOUT_MESSAGE)), timeout);
    socket.on('error', reject);
    socket.on('listening', () => socket.send(request, 0, LENGTH, port, host));
    socket.on('message', (reply) => {
      if (!answers(reply, request)) return;
      const time = readTime(reply);
      if (time === undefined) reject(new Error('The NTP server gave no time.'));
      else resolve(Math.round(time));
    });
    socket.bind(0);
  }).finally(() => {
    clearTimeout(timer);
    socket.close();
  });
}
