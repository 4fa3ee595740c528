import type { XmlAST } from 'react-native-svg';

/**
 * Leaves out copies (`use`) of nothing, at which Android fails, and those that lie within their original: they would be
 * drawn without end. If a file was put together, two parts may have one id. Then the first has it, as in browsers.
 */
export function keepDrawable(drawing: XmlAST): XmlAST {
  const originals = new Map<unknown, XmlAST>();
  const list = (part: XmlAST) => {
    // The library copies neither these nor what they hold.
    if (/^(mask|pattern|clipPath|filter|\w+Gradient)$/.test(part.tag)) return;
    const { id } = part.props;
    if (originals.has(id)) delete part.props.id;
    else if (id) originals.set(id, part);
    for (const child of part.children) if (typeof child !== 'string') list(child);
  };

  const judged = new Map<XmlAST, boolean>();
  const isDrawable = (part: XmlAST): boolean => {
    const known = judged.get(part);
    if (known !== undefined) return known;
    judged.set(part, false);
    part.children = part.children.filter((child) => typeof child === 'string' || isDrawable(child));
    const { xlinkHref, href = xlinkHref } = part.props;
    const original = originals.get(/#(.+)/.exec(String(href))?.[1]);
    const isKept = part.tag !== 'use' || (original !== undefined && isDrawable(original));
    judged.set(part, isKept);
    return isKept;
  };
  list(drawing);
  isDrawable(drawing);
  return drawing;
}
