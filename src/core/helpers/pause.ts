export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Shortens a pause by chance. Otherwise phones that came back to a failing server together would always ask it together. */
export const spread = (ms: number) => ms * (0.5 + Math.random() / 2);
