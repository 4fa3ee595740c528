import { HttpStatusCode } from 'axios';

const lettersOf = (text: string) => text.toLowerCase().replace(/[^a-z]/g, '');

const errorNames = Object.entries(HttpStatusCode).flatMap(([name, code]) => (Number(code) >= 400 ? name : []));
/** Under these names, too, gateways send the errors 413, 503 and 504. A bare "503" has no name at all. */
const otherNames = ['RequestEntityTooLarge', 'ServiceTemporarilyUnavailable', 'EndpointRequestTimedOut', ''];
/** Written by the libraries of servers that have nothing to say. */
const fillers = ['No message available', 'Request failed with status code'];
const phrases = new Set([...errorNames, ...otherNames, ...fillers].map(lettersOf));

/** The first text that was written for the member. "503 Service Unavailable" only names the error. */
export const findReason = (...given: unknown[]) =>
  given.find((text): text is string => typeof text === 'string' && !phrases.has(lettersOf(text)));
