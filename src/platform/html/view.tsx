// For tests. A browser takes `view.web.tsx`, which loads it later.
export { HtmlContentView } from './HtmlContentView';
