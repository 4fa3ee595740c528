// For other features. The stacks aren't listed here, since each loads when it is opened.

export { Pagina } from './post/Pagina';
