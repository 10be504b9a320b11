import type { HtmlNode } from './HtmlNode.ts';

/** The browser's own parser. It runs and loads nothing of what it reads. */
export function parseHtml(html: string): readonly HtmlNode[] {
  // Within the body, a text is taken as it stands; before it, blanks would be lost.
  const { body } = new DOMParser().parseFromString(`<body>${html}`, 'text/html');
  return toNodes(body);
}

const toNodes = ({ childNodes }: Node): readonly HtmlNode[] =>
  Array.from(childNodes).flatMap((node): HtmlNode | readonly HtmlNode[] => {
    if (node instanceof Text) return node.data;
    if (!(node instanceof Element)) return [];
    return {
      tag: node.localName,
      classes: Array.from(node.classList),
      start: Number.parseInt(node.getAttribute('start') ?? '', 10) || 1,
      children: toNodes('content' in node ? (node as HTMLTemplateElement).content : node),
    };
  });
