export { applyAlpha, colors, DEFAULT_PRIMARY } from './colors';
export * from './icons';
export { LoadingOpacity } from './LoadingOpacity';
export { Text } from './Text';
export { Touch } from './Touch';
