/** The message of the error if the server doesn't answer in time. */
export const TIMEOUT_MESSAGE = 'Timeout waiting for NTP response.';

export interface TimeQuery {
  host: string;
  port: number;
  /** Milliseconds to wait for the answer. */
  timeout: number;
}

export interface NetworkTime {
  /** The time of a network-time server, in milliseconds since 1970. */
  read(query: TimeQuery): Promise<number>;
}
