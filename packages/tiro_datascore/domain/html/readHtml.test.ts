import { expect, test, vi } from 'vitest';
import type { HtmlNode } from './HtmlNode.ts';
import { readHtml } from './readHtml.ts';

// The phones' parser. `e2e/parsers.test.ts` compares the browser's with it.
vi.mock('./parseHtml', () => import('./parseHtml.ts'));

/** As "tag.class(children)". */
const print = (nodes: readonly HtmlNode[]): string =>
  nodes
    .map((node) =>
      typeof node === 'string' ? node : `${[node.tag, ...node.classes].join('.')}(${print(node.children)})`,
    )
    .join('');

test.each([
  [
    '<p class="ol-bold x">T&ocirc;i  đồng\n&yacute; &#273;&amp;&#x26; &unknown;</p>',
    'p.ol-bold.x(Tôi đồng ý đ&& &unknown;)',
  ],
  ['a<br/>b <B>c</B>', 'abr()b b(c)'],
  // Ends that are missing or belong to nothing, as browsers take them.
  ['<ul><li>a<li>b</ul></p>c', 'ul(li(a)li(b))p()c'],
  ['<ol><li>a<ol><li>b</li></ol></li><li>c</li></ol>', 'ol(li(aol(li(b)))li(c))'],
  ['1 < 2 <', '1 < 2 <'],
  // Words keep apart.
  [
    'a<table><tr><th>b</th><td>c</td></tr><tr><td>d</td></tr></table><blockquote>e</blockquote>',
    'adiv(div(b c )div(d ))div(e)',
  ],
  // What could run, load or lead somewhere.
  ['<script>alert(1)</script><STYLE>p{}</STYLE><!-- x -->a<img src=x onerror=alert(1)>', 'a'],
  ['<a href="javascript:alert(1)">b</a><script>never closed', 'b'],
])('%s', (html, expected) => {
  expect(print(readHtml(html))).toBe(expected);
});
