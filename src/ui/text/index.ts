export { type FontFace, fontWeightsIOS, getFontFamily } from './fonts';
export { Sans, type SansProps } from './Sans';
