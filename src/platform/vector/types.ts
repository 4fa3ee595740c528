/** A vector picture (SVG) of an address or a local file. */
export interface SvgFileProps {
  uri: string;
  width?: number | string;
  height?: number | string;
  /** Colour of every shape that names none itself. */
  fill?: string;
  onError?: (error: Error) => void;
  testID?: string;
}
