import {
  type CustomBlockRenderer,
  defaultSystemFonts,
  type MixedStyleDeclaration,
  RenderHTMLConfigProvider,
  TNodeRenderer,
  TRenderEngineProvider,
  useAmbientTRenderEngine,
} from '@native-html/render';
import { type ComponentProps, createContext, useContext, useMemo } from 'react';
import { ScrollView } from 'react-native';
import { MAX_TEXT_SIZE, useTextSize } from '../text/size';
import { drawElement, joinTexts } from './drawElement';
import { fitColours } from './fitColours';
import { fitColumns } from './fitColumns';
import { fitIndents } from './fitIndents';
import { fitLines } from './fitLines';
import { fitLinks } from './fitLinks';
import { fitMarks } from './fitMarks';
import { fitSpaces } from './fitSpaces';
import { fitTypeface } from './fitTypeface';
import type { HtmlContentProps } from './types';

const PictureContext = createContext<Pick<HtmlContentProps, 'image' | 'contentWidth'> | null>(null);

const PictureElement: CustomBlockRenderer = ({ tnode }) => {
  const pictures = useContext(PictureContext);
  const { src } = tnode.attributes;
  return pictures && src ? <pictures.image src={src} contentWidth={pictures.contentWidth} /> : null;
};

/** A table that needs more width than its place has moves sideways under the finger. */
const TableElement: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { width, maxWidth, minWidth } = props.style;
  if (!minWidth) return <TDefaultRenderer {...props} />;
  return (
    <ScrollView horizontal persistentScrollbar tabIndex={0} style={{ width, maxWidth }}>
      <TDefaultRenderer {...props} style={{ ...props.style, width: minWidth, maxWidth: undefined }} />
    </ScrollView>
  );
};

const renderers = { img: PictureElement, table: TableElement };

const domVisitors = { onElement: drawElement, onDocument: joinTexts };

/**
 * Measures for a wide page or paper would put texts beside the screen, or over each other. Another typeface would replace
 * our bold one, and Android's text layout ends the application at some letter spacings.
 */
const ignoredStyles: ComponentProps<typeof TRenderEngineProvider>['ignoredStyles'] = [
  'width',
  'minWidth',
  'maxWidth',
  'height',
  'minHeight',
  'maxHeight',
  'flexBasis',
  'top',
  'right',
  'bottom',
  'left',
  'fontFamily',
  'letterSpacing',
];

const textProps = { maxFontSizeMultiplier: MAX_TEXT_SIZE };

/** Builds the text as a tree and fits that to a phone. */
function Tree({ html, contentWidth, boldFamily, linkColor }: Omit<HtmlContentProps, 'image'>) {
  const engine = useAmbientTRenderEngine();
  const textSize = useTextSize();
  const tree = useMemo(() => {
    const built = engine.buildTTree(html);
    // `fitColumns` measures with the spaces, typeface, indents and sizes of those before it, and `fitMarks` gives marks
    // room that `fitIndents` would narrow.
    fitSpaces(built);
    fitLinks(built);
    fitColours(built, linkColor);
    if (boldFamily) fitTypeface(built, boldFamily);
    fitIndents(built, contentWidth, textSize);
    fitLines(built);
    fitMarks(built, textSize);
    fitColumns(built, contentWidth, textSize);
    return built;
  }, [engine, html, contentWidth, boldFamily, linkColor, textSize]);
  return <TNodeRenderer tnode={tree} renderIndex={0} renderLength={1} />;
}

interface Props extends HtmlContentProps {
  /** Opens the address of a link. */
  open: (url: string) => void;
}

/** Everything that the renderer gets is memoised, because each new object makes it lay out the whole text again. */
export function HtmlContentView({ html, contentWidth, image, baseStyle, boldFamily, linkColor, onLink, open }: Props) {
  const look = JSON.stringify(baseStyle ?? {});
  const style = useMemo<MixedStyleDeclaration>(() => JSON.parse(look), [look]);
  const fonts = useMemo(() => [...defaultSystemFonts, style.fontFamily ?? ''], [style]);
  const tagsStyles = useMemo<Record<string, MixedStyleDeclaration>>(() => {
    const link = linkColor ? { color: linkColor, textDecorationColor: linkColor } : {};
    // A little more than the least that `fitLines` would give them.
    return { h1: { lineHeight: 36 }, h2: { lineHeight: 28 }, a: link };
  }, [linkColor]);
  const press = onLink ?? open;
  const renderersProps = useMemo(() => ({ a: { onPress: (_event: unknown, url: string) => press(url) } }), [press]);
  const pictures = useMemo(() => ({ image, contentWidth }), [image, contentWidth]);
  return (
    <PictureContext.Provider value={pictures}>
      <TRenderEngineProvider
        baseStyle={style}
        tagsStyles={tagsStyles}
        systemFonts={fonts}
        ignoredStyles={ignoredStyles}
        domVisitors={domVisitors}
      >
        <RenderHTMLConfigProvider defaultTextProps={textProps} renderers={renderers} renderersProps={renderersProps}>
          <Tree html={html} contentWidth={contentWidth} boldFamily={boldFamily} linkColor={linkColor} />
        </RenderHTMLConfigProvider>
      </TRenderEngineProvider>
    </PictureContext.Provider>
  );
}
