/** An SVG picture from an address or a local file. */
export interface SvgFileProps {
  uri: string;
  width?: number | string;
  height?: number | string;
  /** Colour of all shapes that set none themselves. */
  fill?: string;
  onError?: (error: Error) => void;
  testID?: string;
}
