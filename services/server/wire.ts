import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout } from 'node:timers/promises';
import type { Raw, Reply } from './route.ts';

/** The application runs in the browser under a host name of its own for each operator. */
export function allowBrowser(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin || !/^http:\/\/([\w-]+\.)?localhost(:\d+)?$/.test(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Expose-Headers', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
  response.setHeader('Access-Control-Max-Age', '600');
}

export function rawOf(request: IncomingMessage): Raw {
  let body: Promise<Buffer> | undefined;
  return { target: request.url ?? '/', read: (bytesPerSecond) => (body ??= readBody(request, bytesPerSecond)) };
}

async function readBody(request: AsyncIterable<Buffer>, bytesPerSecond?: number): Promise<Buffer> {
  const parts: Buffer[] = [];
  for await (const part of request) {
    parts.push(part);
    if (bytesPerSecond) await setTimeout((1000 * part.length) / bytesPerSecond);
  }
  return Buffer.concat(parts);
}

/** What isn't JSON stays text, which no route takes as its body. */
export function readJson(body: Buffer): unknown {
  if (body.length === 0) return undefined;
  const text = body.toString('utf8');
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** An answer to HEAD keeps the length of its body and goes out without it. */
export function send(response: ServerResponse, { body, status, headers }: Reply, more: Record<string, string> = {}) {
  const isBytes = Buffer.isBuffer(body);
  const content = isBytes ? body : Buffer.from(JSON.stringify(body) ?? '');
  if (!isBytes && body !== undefined) response.setHeader('Content-Type', 'application/json; charset=utf-8');
  if (status !== 204) response.setHeader('Content-Length', content.length);
  response.writeHead(status, { ...headers, ...more }).end(content);
}
