/** A failure in the client's own words. Those of the HTTP library and the JSON parser are not for members. */
export class ClientError extends Error {}
