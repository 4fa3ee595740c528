/** How a gateway says that it got no answer from the server behind it. */
export const gatewayErrors = [502, 503, 504];
