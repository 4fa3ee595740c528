/** A phone asks for the application as soon as its script has run. */
export const start = (application: () => void): void => application();

/** Whether a root that is told nothing has to stay away. A phone draws none for a closed application. */
export const startsHeadless = (): boolean => false;
