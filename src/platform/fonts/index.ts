/** Nothing to load: on Android the installed application contains the typeface, under the names that the texts use. */
export function loadFonts(): void {}
