import { io } from 'socket.io-client';
import { build } from '../build/index.web';
import { random } from '../random/index.web';
import type { VoipPush } from '../voip/types';

const TOKEN_KEY = 'voip:token';

export function voipToken(): string {
  const token = localStorage.getItem(TOKEN_KEY) ?? `browser-voip-${random.uuid()}`;
  localStorage.setItem(TOKEN_KEY, token);
  return token;
}

/** Receives VoIP pushes, which the local services simulate. The returned function closes the connection. */
export function listenToVoip(receive: (push: VoipPush) => void): () => void {
  const options = { path: '/push', transports: ['websocket'], auth: { token: voipToken() }, forceNew: true };
  const socket = io(build.settings.environments.production.apiHost, options).on('voip', receive);
  return () => void socket.close();
}
