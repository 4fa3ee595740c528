export { CarrouselDocs } from './CarrouselDocs';
