/*
 * Gathers what other folders use of the storage, and derives from the configuration where the
 * files are.
 */
import { getEnviroment } from '../client';
import type { ServiceConfig } from '../types';
import type { Place } from './address';

export { type Address, addressOf } from './address';
export type { Pause } from './ask';
export { toHeaders } from './headers';
export { deleteObjects, type Head, headObject } from './objects';
export { type PutResult, putObject } from './put';

/**
 * Missing names pass through as undefined, and `addressOf` then throws; without `storage` it uses
 * the standard host.
 */
export const placeOf = ({ awsS3Config, enviroment }: ServiceConfig): Place => ({
  bucket: awsS3Config?.s3Bucket,
  region: awsS3Config?.s3Regiao,
  storage: getEnviroment(enviroment).storage,
});
