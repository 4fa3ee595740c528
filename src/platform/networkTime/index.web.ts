import axios from 'axios';
import { build } from '../build/index.web';
import { withScheme } from '../http/withScheme';
import { type NetworkTime, TIMEOUT_MESSAGE } from './types';

export { TIMEOUT_MESSAGE } from './types';

const address = () => `${withScheme(build.settings.environments.production.apiHost)}/hora`;

/** A browser has no UDP. The local services stand in for the time server. */
export const networkTime: NetworkTime = {
  read: async ({ host, timeout }) => {
    const { data } = await axios.get<{ time?: unknown } | null>(address(), {
      params: { host },
      timeout,
      timeoutErrorMessage: TIMEOUT_MESSAGE,
    });
    if (typeof data?.time !== 'number') throw new Error('The NTP server gave no time.');
    return data.time;
  },
};
