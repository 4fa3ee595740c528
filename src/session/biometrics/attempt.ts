import type { CodedError, Result } from './types';

/** The message of an error, or anything else as text. */
export const textOf = (failure: unknown) => (failure instanceof Error && failure.message) || String(failure);

/** Calls a function of the phone. Errors are returned, not thrown. */
export async function attempt<Data>(
  ask: () => Promise<Data>,
  mapFailure: (failure: unknown) => CodedError,
): Promise<Result<Data>> {
  try {
    return { data: await ask(), error: null };
  } catch (failure) {
    return { data: null, error: mapFailure(failure) };
  }
}
