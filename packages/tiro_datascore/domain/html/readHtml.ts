import type { HtmlNode } from './HtmlNode.ts';
import { parseHtml } from './parseHtml';

/** All others are left out, and what they hold stays. */
const allowed = new Set('p div h1 h2 h3 h4 h5 h6 ul ol li b strong i em u span br'.split(' '));
/** Words in one of these are apart from those in the next. */
const blocks = new Set(
  `address article aside blockquote caption center dd details dl dt fieldset figcaption figure footer form
  header hr legend main nav pre section summary table tr`.split(/\s+/),
);
/** Left out with what they hold. */
const dropped = new Set('script style head title iframe object svg'.split(' '));

/** The parts of a back-end's text that are safe to draw: no scripts, pictures, links or styles of its own. */
export const readHtml = (html: string): readonly HtmlNode[] => keepSafe(parseHtml(html));

const keepSafe = (nodes: readonly HtmlNode[]): readonly HtmlNode[] =>
  nodes.flatMap((node): HtmlNode | readonly HtmlNode[] => {
    if (typeof node === 'string') return node.replace(/\s+/g, ' ');
    if (dropped.has(node.tag)) return [];
    const children = keepSafe(node.children);
    if (blocks.has(node.tag)) return { ...node, tag: 'div', children };
    if (/^t[dh]$/.test(node.tag)) return [...children, ' '];
    return allowed.has(node.tag) ? { ...node, children } : children;
  });
