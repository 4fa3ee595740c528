export { DinamicHeader } from './DinamicHeader';
export { Header } from './Header';
export { HeaderFuncionalidade } from './HeaderFuncionalidade';
export { SearchComponent } from './SearchComponent';
export { useScrolledHeader } from './useScrolledHeader';
