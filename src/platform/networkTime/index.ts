import udp from 'react-native-udp';
import { askTime, type Socket } from './sntp';
import type { NetworkTime } from './types';

export { TIMEOUT_MESSAGE } from './types';

// The library's types take its events from Node's, which the phones' types leave out.
const openSocket = () => udp.createSocket({ type: 'udp4' }) as unknown as Socket;

export const networkTime: NetworkTime = {
  read: async (query) => askTime(openSocket(), query),
};
