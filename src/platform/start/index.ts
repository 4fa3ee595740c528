import axios from 'axios';

/**
 * On phones the application can start at once. Android's HTTP client would store every answer, unencrypted, and find it
 * again by the address alone, whoever asks.
 */
export function start(application: () => void): void {
  axios.defaults.headers.get['Cache-Control'] = 'no-store';
  application();
}

/** Only the browser version needs this: on phones the system itself tells the main root whether to draw nothing. */
export const startsHeadless = (): boolean => false;
