/*
 * Draws text in one of the Open Sans faces, with a default colour and a limit on how far the
 * phone's text size enlarges it. The caller's style comes last, so it can replace both colour and
 * font.
 */
import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';
import type { Spoken } from '../../src/platform/screenReader';
import { MAX_TEXT_SIZE } from '../../src/platform/text/size';

/**
 * Serves twice: as the type of `font` and as the list checked when the text is drawn.
 */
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

export interface SansProps extends TextProps {
  font?: (typeof faces)[number];
  ref?: Ref<Spoken>;
}

/** The library's text. */
export function Sans({ font = 'Regular', style, maxFontSizeMultiplier = MAX_TEXT_SIZE, ...props }: SansProps) {
  // "Bold" gives "OpenSans-Bold"; a name outside the list gives "OpenSans-Regular".
  const fontFamily = `OpenSans-${faces.includes(font) ? font : 'Regular'}`;
  return (
    <Text {...props} maxFontSizeMultiplier={maxFontSizeMultiplier} style={[{ color: '#333333', fontFamily }, style]} />
  );
}
