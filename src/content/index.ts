// What other features show too. No stack stands here: those load when they are opened.

/** @lazy */
export { Pagina } from './post/Pagina';
