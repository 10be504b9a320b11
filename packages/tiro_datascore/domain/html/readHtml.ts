import { ElementType, parseDocument } from 'htmlparser2';
import type { HtmlNode } from './HtmlNode.ts';

/** All others are left out, and what they hold stays. */
const allowed = new Set('p div h1 h2 h3 h4 h5 h6 ul ol li b strong i em u span br'.split(' '));
/** Left out with what they hold. */
const dropped = new Set('script style head title iframe object svg'.split(' '));

/** The parts of a back-end's text that are safe to draw: no scripts, pictures, links or styles of its own. */
export const readHtml = (html: string) => toNodes(parseDocument(html).children);

function toNodes(nodes: ReturnType<typeof parseDocument>['children']): readonly HtmlNode[] {
  return nodes.flatMap((node) => {
    if (node.type === ElementType.Text) return node.data.replace(/\s+/g, ' ');
    if (!('name' in node && 'children' in node) || dropped.has(node.name)) return [];
    const children = toNodes(node.children);
    if (!allowed.has(node.name)) return children;
    const classes = (node.attribs.class ?? '').split(/\s+/).filter((name) => name !== '');
    return { tag: node.name, classes, children };
  });
}
