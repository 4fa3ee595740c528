import {
  type CustomBlockRenderer,
  defaultSystemFonts,
  type MixedStyleDeclaration,
  RenderHTML,
  useContentWidth,
} from '@native-html/render';
import { type ComponentType, createContext, useContext, useMemo } from 'react';
import { MAX_TEXT_SIZE } from '../text/size';
import type { HtmlContentProps, HtmlImageProps } from './types';

const ImageContext = createContext<ComponentType<HtmlImageProps> | null>(null);

const ImageElement: CustomBlockRenderer = ({ tnode }) => {
  const Image = useContext(ImageContext);
  const contentWidth = useContentWidth();
  return Image && tnode.attributes.src ? <Image src={tnode.attributes.src} contentWidth={contentWidth} /> : null;
};

const renderers = { img: ImageElement };

const textProps = { maxFontSizeMultiplier: MAX_TEXT_SIZE };

const boldTags = ['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'];

const isText = (text?: string): text is string => Boolean(text);

interface Props extends HtmlContentProps {
  /** Opens the address of a link. */
  open: (url: string) => void;
}

/** Everything that the renderer gets is memoised, because each new object makes it lay out the whole text again. */
export function HtmlContentView({ html, contentWidth, image, baseStyle, boldFamily, linkColor, onLink, open }: Props) {
  const source = useMemo(() => ({ html }), [html]);
  const look = JSON.stringify(baseStyle ?? {});
  const style = useMemo<MixedStyleDeclaration>(() => JSON.parse(look), [look]);
  const fonts = useMemo(
    () => [...defaultSystemFonts, ...[style.fontFamily, boldFamily].filter(isText)],
    [style, boldFamily],
  );
  const tagsStyles = useMemo<Record<string, MixedStyleDeclaration>>(() => {
    const bold = boldFamily ? { fontFamily: boldFamily, fontWeight: 'normal' as const } : {};
    const link = linkColor ? { color: linkColor, textDecorationColor: linkColor } : {};
    // Headings would get the line height of the text, which is too low for their letters.
    const headings = { h1: { ...bold, lineHeight: 36 }, h2: { ...bold, lineHeight: 28 } };
    return { ...Object.fromEntries(boldTags.map((tag) => [tag, bold])), ...headings, a: link };
  }, [boldFamily, linkColor]);
  const press = onLink ?? open;
  const renderersProps = useMemo(() => ({ a: { onPress: (_event: unknown, url: string) => press(url) } }), [press]);
  return (
    <ImageContext.Provider value={image}>
      <RenderHTML
        source={source}
        contentWidth={contentWidth}
        baseStyle={style}
        defaultTextProps={textProps}
        tagsStyles={tagsStyles}
        systemFonts={fonts}
        renderers={renderers}
        renderersProps={renderersProps}
      />
    </ImageContext.Provider>
  );
}
