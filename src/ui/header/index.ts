export { DinamicHeader, type DinamicHeaderProps } from './DinamicHeader';
export { Header } from './Header';
export { HeaderFuncionalidade } from './HeaderFuncionalidade';
export { SearchComponent } from './SearchComponent';
export { SearchModal } from './SearchModal';
export { useScrolledHeader } from './useScrolledHeader';
