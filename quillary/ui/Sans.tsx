import { Text, type TextProps } from 'react-native';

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
}

/** The library's text. */
export function Sans({ font = 'Regular', style, ...props }: SansProps) {
  const fontFamily = `OpenSans-${faces.includes(font) ? font : 'Regular'}`;
  return <Text {...props} style={[{ color: '#333333', fontFamily }, style]} />;
}
