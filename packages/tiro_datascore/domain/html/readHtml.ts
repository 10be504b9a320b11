import { decodeEntities } from './decodeEntities.ts';
import type { HtmlElement, HtmlNode } from './HtmlNode.ts';

/** All others are left out, and what they hold stays. */
const allowed = new Set('p div h1 h2 h3 h4 h5 h6 ul ol li b strong i em u span br'.split(' '));
/** Left out with what they hold. */
const dropped =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|head|title|iframe|object|svg)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
const token = /<(\/?)([a-z][a-z0-9]*)([^>]*)>|[^<]+|</gi;

interface OpenElement extends HtmlElement {
  readonly children: HtmlNode[];
}

/** The parts of a back-end's text that are safe to draw: no scripts, pictures, links or styles of its own. */
export function readHtml(html: string): readonly HtmlNode[] {
  const root: OpenElement = { tag: 'div', classes: [], children: [] };
  const open = [root];
  const current = () => open.at(-1) ?? root;
  const close = (tag: string) => {
    const index = open.findLastIndex((element) => element.tag === tag);
    if (index > 0) open.length = index;
  };
  for (const [text, slash, name = '', attributes = ''] of html.replace(dropped, '').matchAll(token)) {
    const tag = name.toLowerCase();
    if (tag === '') current().children.push(decodeEntities(text.replace(/\s+/g, ' ')));
    else if (!allowed.has(tag)) continue;
    else if (slash) close(tag);
    else {
      // Their end may be left out.
      if (current().tag === tag && (tag === 'p' || tag === 'li')) close(tag);
      const element = { tag, classes: classesIn(attributes), children: [] };
      current().children.push(element);
      if (tag !== 'br') open.push(element);
    }
  }
  return root.children;
}

function classesIn(attributes: string): readonly string[] {
  const [, , list = ''] = /\bclass\s*=\s*(["']?)([^"'>]*)\1/i.exec(attributes) ?? [];
  return list.split(/\s+/).filter((name) => name !== '');
}
