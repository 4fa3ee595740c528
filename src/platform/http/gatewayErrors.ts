/** The status codes with which a gateway reports that the server behind it didn't answer. */
export const gatewayErrors = [502, 503, 504];
