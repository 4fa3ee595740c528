export { type FontFace, fontWeightsIOS, getFontFamily } from './fonts';
export { formatAbreviatura } from './initials';
export { Sans, type SansProps } from './Sans';
