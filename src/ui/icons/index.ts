export { Card } from './Card';
export { DynamicIcon } from './DynamicIcon';
export { FoldingArrow } from './FoldingArrow';
export { StaticIcon } from './StaticIcon';
export { SvgIcon, type SymbolName } from './SvgIcon';
export { svgCacheManager } from './svgCache';
