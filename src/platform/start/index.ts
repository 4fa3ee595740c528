/** On phones the application can start at once. */
export const start = (application: () => void): void => application();

/** Only the browser version needs this: on phones the system itself tells the main root whether to draw nothing. */
export const startsHeadless = (): boolean => false;
