import type { TNode } from '@native-html/render';

/**
 * Makes a link of each text in a link, with its own look. TalkBack presses only the innermost one, such as the bold words.
 */
export function fitLinks(node: TNode, around?: TNode) {
  // A link around pictures or paragraphs is a button of its own.
  const link = node.type === 'block' ? undefined : node.tagName === 'a' ? node : around;
  if (link && link !== node && node.type === 'text' && !/br$/.test(node.tagName ?? ''))
    Object.defineProperties(node, { domNode: { value: link.domNode }, tagName: { value: 'a' } });
  for (const child of node.children) fitLinks(child, link);
}
