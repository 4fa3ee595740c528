/** The status codes with which a gateway or a content network reports that the server behind it didn't answer. */
export const gatewayErrors = [502, 503, 504, 520, 522, 524];
