import type { ComponentType } from 'react';
import type { TextStyle } from 'react-native';

export interface HtmlImageProps {
  src: string;
  contentWidth: number;
}

/** An HTML text drawn with the application's own views. Scripts and embedded pages in it are left out. */
export interface HtmlContentProps {
  html: string;
  contentWidth: number;
  /** Draws the pictures. */
  image: ComponentType<HtmlImageProps>;
  /** Type and colour of texts that name none. */
  baseStyle?: TextStyle;
  /** The face of bold texts and headings, for a typeface whose faces are families of their own. */
  boldFamily?: string;
  linkColor?: string;
  /** A press on a link; without it the system opens the address. */
  onLink?: (url: string) => void;
}
