export { DinamicHeader } from './DinamicHeader';
export { Header } from './Header';
export { HeaderFuncionalidade } from './HeaderFuncionalidade';
export { useScrolledHeader } from './useScrolledHeader';
