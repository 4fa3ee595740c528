/**
 * A browser that meets an error while it runs a script, even one that is caught, reads the whole script a second time.
 * The libraries raise some as they start, so they start right after the script.
 */
export const start = (application: () => void): void => queueMicrotask(application);
