/** The address of a host in the build settings. If the host already has a scheme, it stays. */
export const withScheme = (host: string, scheme = 'https') => (host.includes('://') ? host : `${scheme}://${host}`);
