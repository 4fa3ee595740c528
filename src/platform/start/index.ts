/** A phone asks for the application as soon as its script has run. */
export const start = (application: () => void): void => application();

/** Whether the main root stays undrawn unless it is told otherwise. A phone never starts it for a closed application. */
export const startsHeadless = (): boolean => false;
