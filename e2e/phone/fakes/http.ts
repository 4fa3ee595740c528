import { type Device, type Fake, kept, type Native, sendsEvents, silent } from '../device.ts';
import { SharedObject } from '../expo.ts';

interface Request {
  method: string;
  url: string;
  headers: Record<string, string> | [string, string][];
  data: { string?: string; base64?: string };
  responseType: string;
  /** In milliseconds; 0 for none. */
  timeout: number;
}

/** Requests to these addresses get no answer and time out, and no new socket reaches them. */
export const deadEnds = kept((): RegExp[] => []);

/** Requests to these addresses wait until the address is removed from this list. */
export const slowRoads = kept((): RegExp[] => []);

/** The answers from these addresses break off after their headers. */
export const brokenAnswers = kept((): RegExp[] => []);

/** Sites on the internet that this machine plays, by their origins. The other origin is where it does. */
export const sites = kept(() => new Map<string, string>());

/** Both phones forbid plain http beyond the local network. */
export const isForbidden = (url: string): boolean => /^http:(?!\/\/(localhost|[\d.]+)([:/]|$))/i.test(url);

/** How native code fetches a file. */
export async function fetchFile(device: Device, url: string, headers?: Record<string, string>): Promise<Response> {
  if (isForbidden(url)) throw new Error(`Plain http is forbidden: ${url}`);
  if (deadEnds(device).some((address) => address.test(url))) throw new Error(`There is no answer from ${url}`);
  const { origin } = new URL(url);
  return fetch(url.replace(origin, sites(device).get(origin) ?? origin), { headers });
}

const PATIENCE_MS = 50;

async function exchange(id: number, request: Request, device: Device, { emit }: Native) {
  const { method, url, headers, data, responseType } = request;
  const body = data.base64 ? Buffer.from(data.base64, 'base64') : data.string;
  // The video library reports each session to its maker: nothing leaves this machine.
  const isLocal = /^https?:\/\/(localhost|127\.0\.0\.1)[:/]/.test(url);
  const answer = await (isLocal ? fetch(url, { method, headers, body }) : Promise.reject())
    .then(async (response) => ({ response, bytes: Buffer.from(await response.arrayBuffer()) }))
    .catch(() => undefined);
  if (!answer) return emit('didCompleteNetworkResponse', [id, 'The connection was lost.', false]);
  emit('didReceiveNetworkResponse', [id, answer.response.status, Object.fromEntries(answer.response.headers), url]);
  if (brokenAnswers(device).some((address) => address.test(url)))
    return emit('didCompleteNetworkResponse', [id, 'The answer broke off.']);
  emit('didReceiveNetworkData', [id, answer.bytes.toString(responseType === 'base64' ? 'base64' : 'utf8')]);
  emit('didCompleteNetworkResponse', [id, null]);
}

/** Requests to this machine are really sent. Blobs, form data and Expo's `fetch` are not supported. */
export const fake: Fake = (device, native) => {
  const { os, clock, problems } = device;
  let lastId = 0;

  function giveUp(id: number, { timeout }: Request) {
    const answer = [id, 'The request timed out.', true];
    if (timeout > 0) clock.after(timeout, () => native.emit('didCompleteNetworkResponse', answer));
  }

  function send(id: number, request: Request) {
    if (request.responseType === 'blob' || ['blob', 'formData', 'uri'].some((kind) => kind in request.data))
      problems.push(`The request to ${request.url} is of a kind that has no fake.`);
    const isNamed = (address: RegExp) => address.test(request.url);
    if (deadEnds(device).some(isNamed)) giveUp(id, request);
    else if (slowRoads(device).some(isNamed)) clock.after(PATIENCE_MS, () => send(id, request));
    else void clock.holdFor(exchange(id, request, device, native));
  }

  const sendRequest = {
    android: (
      method: string,
      url: string,
      id: number,
      headers: Request['headers'],
      data: Request['data'],
      responseType: string,
      _incrementalUpdates: boolean,
      timeout: number,
    ) => send(id, { method, url, headers, data, responseType, timeout }),
    ios: (request: Request, tellId: (id: number) => void) => {
      tellId(++lastId);
      send(lastId, request);
    },
  };

  class NativeRequest extends SharedObject {
    async start(url: string) {
      problems.push(`The fetch of ${url} has no fake.`);
    }
  }

  return {
    turbo: {
      Networking: { ...sendsEvents, ...silent('abortRequest'), sendRequest: sendRequest[os] },
      BlobModule: silent('addNetworkingHandler', 'createFromParts', 'release'),
      FileReaderModule: {},
    },
    expo: { ExpoFetchModule: { NativeRequest, NativeResponse: class extends SharedObject {} } },
  };
};
