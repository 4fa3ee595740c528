/** A phone asks for the application as soon as its script has run. */
export const start = (application: () => void): void => application();

/** Whether the main root draws nothing, where the system doesn't tell it. That happens only in a browser. */
export const startsHeadless = (): boolean => false;
