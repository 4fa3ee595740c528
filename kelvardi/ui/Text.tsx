import { Text as NativeText, type TextProps } from 'react-native';
import { MAX_TEXT_SIZE } from '../../src/platform/text/size';

/** The library's text. */
export const Text = (props: TextProps) => <NativeText maxFontSizeMultiplier={MAX_TEXT_SIZE} {...props} />;
