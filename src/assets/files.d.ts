/** What the bundler gives for a font: its address in the browser, its number in the bundle on phones. */
declare module '*.ttf' {
  const file: string | number;
  export default file;
}

/** A picture, as the `source` of an image takes it. The bundler picks the file for the screen's density. */
declare module '*.png' {
  const source: number;
  export default source;
}
