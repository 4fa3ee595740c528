const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** A value of a member's record as text in a page; a missing one is the empty text. */
export const escapeHtml = (value: unknown) => String(value ?? '').replace(/[&<>"']/g, (sign) => entities[sign]);

/** Fills the first placeholder of this name. Later ones stay, as the operators' templates expect. */
export const replaceFirst = (html: string, name: string, markup: string) => html.replace(`\${${name}}`, () => markup);
