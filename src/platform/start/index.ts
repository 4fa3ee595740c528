/** A phone asks for the application as soon as its script has run. */
export const start = (application: () => void): void => application();
