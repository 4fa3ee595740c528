import { networkTime, TIMEOUT_MESSAGE } from '../../platform/networkTime';

const NTP_PORT = 123;

class TimeoutErrorNTPServer extends Error {
  override name = 'TimeoutErrorNTPServer';
}

export class NTPClient {
  readonly server: string;
  readonly timeout: number;

  constructor(server: string, timeout = 10_000) {
    this.server = server;
    this.timeout = timeout;
  }

  /** The server's time, in milliseconds since 1970. */
  getTime = async (): Promise<number> => {
    try {
      return await networkTime.read({ host: this.server, port: NTP_PORT, timeout: this.timeout });
    } catch (error) {
      const isTimeout = error instanceof Error && error.message === TIMEOUT_MESSAGE;
      throw isTimeout ? new TimeoutErrorNTPServer(TIMEOUT_MESSAGE) : error;
    }
  };
}
