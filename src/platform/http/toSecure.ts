/**
 * The same address by https, since the phones forbid plain http. A host with a port, or one that is a bare IP address,
 * stays: these are services on the local network, which have no certificate.
 */
export const toSecure = (address: string) => address.replace(/^http:(?=\/\/[^/?#:]*[a-z][^/?#:]*([/?#]|$))/i, 'https:');
