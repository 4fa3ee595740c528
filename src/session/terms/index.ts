export { RenderTermo } from './RenderTermo';
export { TermoUso } from './TermoUso';
