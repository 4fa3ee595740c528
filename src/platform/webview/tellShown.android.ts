import type { PageState, WebPageProps } from './types';

/** Android announces a page only when it takes the place of the last one. */
export const tellShown = ({ onShown }: Pick<WebPageProps, 'onShown'>) =>
  onShown && { onLoadStart: ({ nativeEvent }: { nativeEvent: PageState }) => onShown(nativeEvent.url) };
