import { reportCrash } from '../../core/crash';
import { responseError } from '../../core/http';
import type { ResponseApi } from '../../core/types';

const isResponse = (error: unknown): error is ResponseApi =>
  typeof error === 'object' && error !== null && 'statusCode' in error;

/** What a member can be told about a step that failed. An error of the program itself has no words for them. */
export function toFailure(error: unknown): ResponseApi {
  if (isResponse(error)) return error;
  reportCrash(error);
  return responseError();
}
