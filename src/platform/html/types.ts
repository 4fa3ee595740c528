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
  /** Font and colour of texts that set none themselves. */
  baseStyle?: TextStyle;
  /** The font family of bold texts and headings, for a typeface that has a family for each weight. */
  boldFamily?: string;
  linkColor?: string;
  /** A press on a link; without it the system opens the address. */
  onLink?: (url: string) => void;
}
