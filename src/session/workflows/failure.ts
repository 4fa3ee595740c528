import { reportCrash } from '../../core/crash';
import { responseError } from '../../core/http';
import type { ResponseApi } from '../../core/types';

const isResponse = (error: unknown): error is ResponseApi =>
  typeof error === 'object' && error !== null && 'statusCode' in error;

/** What a member is told about a failed step. For an error of the program itself that is the general message. */
export function toFailure(error: unknown): ResponseApi {
  if (isResponse(error)) return error;
  reportCrash(error);
  return responseError();
}
