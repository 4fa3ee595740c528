export { type Colors, useColors } from './colors';
export { ErrorComponent } from './ErrorComponent';
export * from './icons';
export { LoadingOpacity } from './LoadingOpacity';
export { Sans, type SansProps } from './Sans';
export { VersionNotice } from './VersionNotice';
