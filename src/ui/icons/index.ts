export { Card } from './Card';
export { CustomIcon } from './CustomIcon';
export { DynamicIcon } from './DynamicIcon';
export { StaticIcon } from './StaticIcon';
export { SVGURI } from './SVGURI';
export { type DrawingProps, SvgIcon, type SymbolName } from './SvgIcon';
export { svgCacheManager } from './svgCache';
