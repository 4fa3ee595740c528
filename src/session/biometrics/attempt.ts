import type { CodedError, Result } from './types';

/** What a failure says, or the failure itself as text. */
export const textOf = (failure: unknown) => (failure instanceof Error && failure.message) || String(failure);

/** Runs a question to the device; a failure becomes part of the answer. */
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
