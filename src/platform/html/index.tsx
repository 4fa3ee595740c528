/*
 * Gives the view its way to open links. Failures are dropped, so a press never causes an unhandled
 * rejection.
 */
import { links } from '../links';
import { HtmlContentView } from './HtmlContentView';
import type { HtmlContentProps } from './types';

export type { HtmlImageProps } from './types';

function open(url: string) {
  links.open(url).catch(() => undefined);
}

export const HtmlContent = (props: HtmlContentProps) => <HtmlContentView {...props} open={open} />;
