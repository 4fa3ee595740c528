import {
  defaultHTMLElementModels,
  type Element,
  HTMLContentModel,
  isDomElement,
  isDomText,
  type NodeWithChildren,
  type Text,
} from '@native-html/render';
import { Platform } from 'react-native';

const models: Partial<Record<string, { contentModel: HTMLContentModel }>> = defaultHTMLElementModels;

/** The renderer leaves out all others, with the texts in them. */
const drawn = new Set(
  Object.values(defaultHTMLElementModels)
    .filter(({ contentModel }) => contentModel !== HTMLContentModel.none)
    .map(({ tagName }): string => tagName),
);

const blocks = new Set('html caption center details dialog fieldset form legend noframes search summary'.split(' '));

/** What a page doesn't show as text. */
const unread = new Set(
  'head title script style noscript template xml select datalist textarea iframe object video audio canvas svg'.split(
    ' ',
  ),
);

/** Each child of these is a row, a cell or an item, so another element between them would make one of several. */
const structures = new Set(['table', 'thead', 'tbody', 'tfoot', 'tr', 'ul', 'ol']);

/** Joins the texts before and after what is left out: several spaces in a row would make an empty line. */
export function joinTexts(node: NodeWithChildren) {
  const kept: typeof node.children = [];
  for (const child of node.children) {
    const last = kept.at(-1);
    if (isDomText(child) && last && isDomText(last)) last.data += child.data;
    else if (isDomText(child) || isDomElement(child)) kept.push(child);
  }
  node.children = kept;
}

/**
 * The renderer knows no capital letters, makes lengths on paper several times too wide, and takes "!important" for a part of
 * a colour. Android ends the application at a size "auto".
 */
const mendStyle = (style: string) =>
  style
    .toLowerCase()
    .replace(/!\s*important/g, '')
    .replace(/([\d.]+)(cm|mm)\b/g, (_, length, unit) => `${length * (unit === 'cm' ? 37.8 : 3.78)}px`)
    .replace(/(font-size|border[\w-]*)\s*:[^;]*\bauto\b[^;]*/g, '');

const raised = '⁰¹²³⁴⁵⁶⁷⁸⁹';

/** Phones raise no text, but the typeface has raised digits. Returns whether there are any. */
function raiseDigits(node: NodeWithChildren): boolean {
  const found = node.children.map((child) => {
    if (!isDomText(child)) return isDomElement(child) && raiseDigits(child);
    const before = child.data;
    child.data = before.replace(/\d/g, (digit) => raised[Number(digit)]);
    return child.data !== before;
  });
  return found.includes(true);
}

const allIn = ({ children }: NodeWithChildren): (Element | Text)[] =>
  children.flatMap((child) => (isDomElement(child) ? [child, ...allIn(child)] : isDomText(child) ? [child] : []));

/**
 * iOS takes a link that is all of a text for one control with a fixed place, and misses it after scrolling. So an invisible
 * character follows it.
 */
function endLink(link: Element) {
  const inside = allIn(link);
  const text = inside.find(isDomText);
  // A link around pictures or paragraphs is a button of its own.
  const isInText = inside.every(
    (node) => isDomText(node) || models[node.name]?.contentModel === HTMLContentModel.textual,
  );
  if (text && isInText) link.parent?.children.push(Object.assign(text.cloneNode(), { data: '\uFEFF' }));
}

/** Has an element drawn that the renderer doesn't know. Called at its end, when it is the last child of its parent. */
export function drawElement(element: Element) {
  joinTexts(element);
  const { name, attribs, children, parent } = element;
  if (attribs.style) attribs.style = mendStyle(attribs.style);
  // Raised digits are small already.
  if (name === 'sup' && raiseDigits(element)) element.name = 'span';
  if (name === 'a' && /^\s*www\./i.test(attribs.href)) attribs.href = `https://${attribs.href.trim()}`;
  // A bookmark, or a link to one, leads nowhere on a phone.
  const isBookmark = name === 'a' && /^\s*(#|$)/.test(attribs.href ?? '');
  if (name === 'a' && !isBookmark && Platform.OS === 'ios') endLink(element);
  if ((drawn.has(name) && !isBookmark) || !parent) return;
  // Even an empty element would part the line that it stands in.
  if (unread.has(name) || children.length === 0) parent.children.pop();
  else if ('name' in parent && structures.has(parent.name)) parent.children.splice(-1, 1, ...children);
  else element.name = blocks.has(name) ? 'div' : 'span';
  if (attribs.color) attribs.style = `color:${attribs.color.toLowerCase()};${attribs.style ?? ''}`;
}
