import type { PageState, WebPageProps } from './types';

/** Android reports the start of a load only for a page that replaces the last one, or moves within itself. */
export const tellShown = ({ onShown }: Pick<WebPageProps, 'onShown'>) =>
  onShown && { onLoadStart: ({ nativeEvent }: { nativeEvent: PageState }) => onShown(nativeEvent.url) };
