/** The text in small letters and without accents. */
export const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Whether a name contains what was typed into a search field. */
export const matches = (name: string, typed: string) => plain(name).includes(plain(typed).trim());
