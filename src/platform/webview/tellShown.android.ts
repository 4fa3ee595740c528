import type { PageState, WebPageProps } from './types';

/** Android only reports the start of a load if a page replaces the last one, or if the member moves within a page. */
export const tellShown = ({ onShown }: Pick<WebPageProps, 'onShown'>) =>
  onShown && { onLoadStart: ({ nativeEvent }: { nativeEvent: PageState }) => onShown(nativeEvent.url) };
