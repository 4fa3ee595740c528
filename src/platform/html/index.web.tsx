/*
 * Does this for browsers, where `./view` may show a spinner first. A link that fails to open is
 * ignored.
 */
import { links } from '../links/index.web';
import type { HtmlContentProps } from './types';
import { HtmlContentView } from './view';

export type { HtmlImageProps } from './types';

function open(url: string) {
  links.open(url).catch(() => undefined);
}

export const HtmlContent = (props: HtmlContentProps) => <HtmlContentView {...props} open={open} />;
