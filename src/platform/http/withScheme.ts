/** The address of a host of the build settings, which may bring a scheme of its own. */
export const withScheme = (host: string, scheme = 'https') => (host.includes('://') ? host : `${scheme}://${host}`);
