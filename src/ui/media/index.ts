export { AutoSizingImage } from './AutoSizingImage';
export { Carousel } from './Carousel';
export { CarouselComponent } from './CarouselComponent';
export { ImageWithLoading } from './ImageWithLoading';
export { type Banner, ItemCarrosel } from './ItemCarrosel';
export { openURL } from './openURL';
export { PaginationCarrosel } from './PaginationCarrosel';
export type { CarouselHandle } from './useSnapping';
