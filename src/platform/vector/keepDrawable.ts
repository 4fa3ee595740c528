import type { XmlAST } from 'react-native-svg';

/** Leaves out parts that are drawn within themselves, without end, and copies of nothing, at which Android fails. */
export function keepDrawable(drawing: XmlAST): XmlAST {
  // The library looks for masks and patterns apart from what can be copied.
  const named = new Map<string, XmlAST>();
  const list = (part: XmlAST) => {
    const kind = /^(mask|pattern)$/.test(part.tag) ? part.tag : '';
    if (part.props.id) named.set(`${kind}#${part.props.id}`, part);
    for (const child of part.children) if (typeof child !== 'string') list(child);
  };
  const find = (kind: string, text: unknown) => named.get(`${kind}#${/#([^)]+)/.exec(String(text))?.[1]}`);

  const isDrawable = (part: XmlAST, around: XmlAST[]): boolean => {
    const within = [...around, part];
    part.children = part.children.filter((child) => typeof child === 'string' || isDrawable(child, within));
    const { mask, fill, stroke, xlinkHref, href = xlinkHref } = part.props;
    const original = find('', href);
    if (part.tag === 'use' && !original) return false;
    const drawn = [original, find('mask', mask), find('pattern', fill), find('pattern', stroke)];
    return drawn.every((other) => !other || (!within.includes(other) && isDrawable(other, within)));
  };
  list(drawing);
  isDrawable(drawing, []);
  return drawing;
}
