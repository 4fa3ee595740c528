/** iPhones type ’ for an apostrophe, and names are written with both. */
export const withPlainApostrophes = (text: string) => text.replace(/[‘’]/g, "'");

/** What is searched for when this was typed: keyboards add a space behind a word that they complete. */
export const toSearch = (typed: string) => withPlainApostrophes(typed.trim());
