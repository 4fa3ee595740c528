/** What the bundler gives for a font: its address in the browser, its number in the bundle on phones. */
declare module '*.ttf' {
  const file: string | number;
  export default file;
}
