/*
 * Parses with htmlparser2 and reduces its tree, level by level, to plain strings and HtmlElements.
 */
import { ElementType, parseDocument } from 'htmlparser2';
import type { HtmlNode } from './HtmlNode.ts';

/** All elements and texts, as they stand in each other. */
export const parseHtml = (html: string): readonly HtmlNode[] => toNodes(parseDocument(html).children);

const toNodes = (nodes: ReturnType<typeof parseDocument>['children']): readonly HtmlNode[] =>
  nodes.flatMap((node): HtmlNode | readonly HtmlNode[] => {
    if (node.type === ElementType.Text) return node.data;
    // Comments and directives lack a name or children and vanish here. Scripts and styles have
    // both, so readHtml has to drop them.
    if (!('name' in node && 'children' in node)) return [];
    const classes = (node.attribs.class ?? '').split(/\s+/).filter((name) => name !== '');
    const start = Number.parseInt(node.attribs.start ?? '', 10) || 1;
    return { tag: node.name, classes, start, children: toNodes(node.children) };
  });
