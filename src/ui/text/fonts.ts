const faces = [
  'Light',
  'LightItalic',
  'Regular',
  'RegularItalic',
  'SemiBoldItalic',
  'SemiBold',
  'Bold',
  'BoldItalic',
  'ExtraBold',
  'ExtraBoldItalic',
] as const;

export type FontFace = (typeof faces)[number];

export const isFontFace = (face?: string): face is FontFace => faces.some((known) => known === face);

/** The family name for a component that takes no `Sans`, such as a calendar's theme. */
export const getFontFamily = (face = 'Regular') => (isFontFace(face) ? `OpenSans-${face}` : 'Open Sans');

export const fontWeightsIOS = {
  Thin: '100',
  UltraLight: '200',
  Light: '300',
  Regular: '400',
  Medium: '500',
  Semibold: '600',
  Bold: '700',
  Heavy: '800',
  Black: '900',
} as const;
