import type { PageState, WebPageProps } from './types';

/** Android announces a page only when it takes the place of the last one, and also when it moves within itself. */
export const tellShown = ({ onShown }: Pick<WebPageProps, 'onShown'>) =>
  onShown && { onLoadStart: ({ nativeEvent }: { nativeEvent: PageState }) => onShown(nativeEvent.url) };
