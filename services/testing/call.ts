import { request } from 'node:http';

interface Answer {
  status: number;
  type: string;
  headers: Record<string, unknown>;
  text: string;
  // Tests look into answers of every kind.
  // biome-ignore lint/suspicious/noExplicitAny: the shape is what the test is about
  body: any;
}

interface Given {
  method?: string;
  headers?: Record<string, string>;
  body?: unknown;
}

/** A plain HTTP call for tests, since the test environment replaces `fetch`. */
export function call(url: string, { method = 'GET', headers = {}, body }: Given = {}): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const sent = request(url, { method, headers }, (response) => {
      const parts: Buffer[] = [];
      response.on('data', (part) => parts.push(part));
      response.on('end', () => {
        const text = Buffer.concat(parts).toString('utf8');
        const type = response.headers['content-type'] ?? '';
        resolve({
          status: response.statusCode ?? 0,
          type,
          headers: response.headers,
          text,
          body: type.includes('json') ? JSON.parse(text) : undefined,
        });
      });
    });
    sent.on('error', reject);
    sent.end(typeof body === 'string' || Buffer.isBuffer(body) ? body : JSON.stringify(body));
  });
}
