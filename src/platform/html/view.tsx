// Only tests use this file. Browsers take `view.web.tsx` in its place, which loads the renderer when it is needed.
export { HtmlContentView } from './HtmlContentView';
