export { applyAlpha, colors, DEFAULT_PRIMARY } from './colors';
export * from './icons';
export { LoadingOpacity } from './LoadingOpacity';
export { Touch } from './Touch';
