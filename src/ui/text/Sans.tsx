import { StyleSheet, Text, type TextProps } from 'react-native';
import { getColors } from '../theme/colors';
import { useStyles } from '../theme/useStyles';
import { type FontFace, getFontFamily, isFontFace } from './fonts';

export interface SansProps extends TextProps {
  font?: FontFace;
}

/** The one text component. */
export function Sans({ font, style, ...props }: SansProps) {
  const styles = useStyles(getStyles);
  const fontFamily = getFontFamily(isFontFace(font) ? font : 'Regular');
  return <Text {...props} style={[styles.text, { fontFamily }, style]} />;
}

const getStyles = () => StyleSheet.create({ text: { color: getColors().preto33 } });
