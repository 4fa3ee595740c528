import { reportCrash } from '../../core/crash';
import { responseError } from '../../core/http';
import type { ResponseApi } from '../../core/types';

const isResponse = (error: unknown): error is ResponseApi =>
  typeof error === 'object' && error !== null && 'statusCode' in error;

/**
 * The response to show for a failed step. Errors in the application itself are reported, and show the general message.
 */
export function toFailedResponse(error: unknown): ResponseApi {
  if (isResponse(error)) return error;
  reportCrash(error);
  return responseError();
}
