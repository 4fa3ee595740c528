/** On Android the typeface comes with the installed application, under the names that the texts use. */
export function loadFonts(): void {}
