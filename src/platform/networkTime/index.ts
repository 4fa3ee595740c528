import udp from 'react-native-udp';
import { askTime, type Socket } from './sntp';
import type { NetworkTime } from './types';

export { TIMEOUT_MESSAGE } from './types';

// The library's types use Node's events, which aren't among the phones' types.
const openSocket = () => udp.createSocket({ type: 'udp4' }) as unknown as Socket;

export const networkTime: NetworkTime = {
  read: async (query) => askTime(openSocket(), query),
};
