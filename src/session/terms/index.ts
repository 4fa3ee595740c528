export { RenderTermo } from './RenderTermo';
