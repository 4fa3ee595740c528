import { useSelector } from '../../core/store';
import { HtmlContent } from '../../platform/html';
import { getFontFamily } from '../text';
import { getColors, getCorPrimariaAplicacao, useContentWidth } from '../theme';
import { ImgRenderer } from './ImgRenderer';

interface RenderHTMLProps {
  html?: string | null;
  /** As wide as the window unless given. */
  contentWidth?: number | null;
}

/** An HTML text drawn in the application's type, its pictures as wide as the text. */
export function RenderHTML({ html, contentWidth }: RenderHTMLProps) {
  const linkColor = useSelector(getCorPrimariaAplicacao);
  const room = useContentWidth();
  if (!html) return null;
  return (
    <HtmlContent
      html={html}
      contentWidth={Math.min(contentWidth ?? room, room)}
      image={ImgRenderer}
      linkColor={linkColor}
      boldFamily={getFontFamily('Bold')}
      baseStyle={{ fontFamily: getFontFamily('Regular'), fontSize: 14, lineHeight: 21, color: getColors().preto33 }}
    />
  );
}
