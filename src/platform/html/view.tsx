export { HtmlContentView } from './HtmlContentView';
