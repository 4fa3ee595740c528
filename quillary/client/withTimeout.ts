import { ClientError } from './ClientError';

/** Waits for a request, but not for ever. */
export async function withTimeout<Answer>(
  request: Promise<Answer>,
  ms = 30000,
  message = 'Não foi possível se conectar a internet!',
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new ClientError(message)), ms);
  });
  try {
    return await Promise.race([request, limit]);
  } finally {
    clearTimeout(timer);
  }
}
