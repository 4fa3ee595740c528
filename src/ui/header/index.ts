export { DinamicHeader, type DinamicHeaderProps } from './DinamicHeader';
export { SearchComponent } from './SearchComponent';
export { SearchModal } from './SearchModal';
export { useScrolledHeader } from './useScrolledHeader';
