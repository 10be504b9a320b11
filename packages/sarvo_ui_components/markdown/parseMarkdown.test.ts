/*
 * Tests the parser from three sides. The first table writes the blocks in a short tag notation
 * through `show` and compares strings. The second feeds in texts that repeat a costly or deeply
 * nested pattern, and checks the time taken, that something comes back, and how deep the result
 * goes. The last makes sure that a list read in pieces comes back as one.
 */
import { expect, test } from 'vitest';
import type { Block, Inline } from './MarkdownNode.ts';
import { parseMarkdown } from './parseMarkdown.ts';

/** Writes blocks as tags, to compare them at a glance. */
const show = (blocks: readonly Block[]): string => blocks.map(showBlock).join('');
const showRuns = (runs: readonly Inline[]): string => runs.map(showRun).join('');

/**
 * The notation is for comparing, not valid HTML: `<li>` is never closed, and `</h>` leaves out the
 * level.
 */
function showBlock(block: Block): string {
  switch (block.kind) {
    case 'heading':
      return `<h${block.level}>${showRuns(block.children)}</h>`;
    case 'paragraph':
      return `<p>${showRuns(block.children)}</p>`;
    case 'quote':
      return `<quote>${show(block.blocks)}</quote>`;
    case 'code':
      return `<pre>${block.text}</pre>`;
    case 'rule':
      return '<hr>';
    case 'list':
      // With `??` a list that starts at 0 shows its 0; the bullet stands for a missing start.
      return `<list ${block.start ?? '•'}>${block.items.map((item) => `<li>${show(item)}`).join('')}</list>`;
    case 'table':
      // Cells are joined by `|` and rows by `/`. A bar inside a cell looks alike, so `1 | 2|3` is
      // the two cells `1 | 2` and `3`.
      return `<table>${block.rows.map((row) => row.map(showRuns).join('|')).join('/')}</table>`;
  }
}

function showRun(run: Inline): string {
  switch (run.kind) {
    case 'text':
      return run.text;
    case 'code':
      return `<code>${run.text}</code>`;
    case 'break':
      return '<br>';
    case 'image':
      return `<img ${run.source} ${run.label}>`;
    case 'link':
      // An empty title adds nothing, while an undefined one would show up as the word `undefined`
      // and fail the comparison.
      return `<a ${run.target}${run.title && ` "${run.title}"`}>${showRuns(run.children)}</a>`;
    default:
      return `<${run.kind}>${showRuns(run.children)}</${run.kind}>`;
  }
}

// Some rows pin down edges: `*` after `-` items begins a second list, an escaped bar stays in its
// cell, an open fence runs to the end, and `[Card]` finds the address of `[card]`.
test.each([
  ['# Lãi suất #\nTừ 1%', '<h1>Lãi suất</h><p>Từ 1%</p>'],
  ['one\ntwo\n\nthree  \nfour', '<p>one two</p><p>three<br>four</p>'],
  [
    '**a *b* c** _d_ ~~e~~ `f*g*`',
    '<p><strong>a <emphasis>b</emphasis> c</strong> <emphasis>d</emphasis> <strike>e</strike> <code>f*g*</code></p>',
  ],
  ['*a **b** c*', '<p><emphasis>a <strong>b</strong> c</emphasis></p>'],
  ['2 * 3 * 4, snake_case_name, 5\\*', '<p>2 * 3 * 4, snake_case_name, 5*</p>'],
  [
    '[**Help**](tiro://help?a=(1) "Help") <https://a.test>',
    '<p><a tiro://help?a=(1) "Help"><strong>Help</strong></a> <a https://a.test>https://a.test</a></p>',
  ],
  ['See https://a.test/x_y_z.', '<p>See <a https://a.test/x_y_z>https://a.test/x_y_z</a>.</p>'],
  ['![Card](https://a.test/c.png)', '<p><img https://a.test/c.png Card></p>'],
  [
    '- a\n- b\n  - c\n\n  d\n* e',
    '<list •><li><p>a</p><li><p>b</p><list •><li><p>c</p></list><p>d</p></list><list •><li><p>e</p></list>',
  ],
  ['3. a\nlazy\n4. b\n\nafter', '<list 3><li><p>a lazy</p><li><p>b</p></list><p>after</p>'],
  ['> # a\n> b\n\n---\n```\n# c\n```', '<quote><h1>a</h><p>b</p></quote><hr><pre># c</pre>'],
  [
    '| a | **b** |\n|---|:-:|\n| 1 \\| 2 | 3 |\nafter',
    '<table>a|<strong>b</strong>/1 | 2|3</table><p>after</p>',
  ],
  ['a < b & c &amp; d [x] (y) **', '<p>a < b & c & d [x] (y) **</p>'],
  ['```\nopen', '<pre>open</pre>'],
  [
    'See [our site][1] and ![Card][Card].\n\n[1]: https://a.test "Site"\n[card]: https://a.test/c.png',
    '<p>See <a https://a.test "Site">our site</a> and <img https://a.test/c.png Card>.</p>',
  ],
  ['| [a][1] |\n|---|\n| b [2] |\n\n[1]: tiro://a', '<table><a tiro://a>a</a>/b [2]</table>'],
])('%j', (source, shown) => {
  expect(show(parseMarkdown(source))).toBe(shown);
});

/**
 * Without `close` the marks stay open. With it, `nested('[', 3, ']')` gives `[[[]]]`.
 */
const nested = (open: string, count: number, close = '') => open.repeat(count) + close.repeat(count);

test.each([
  ['pictures', '![a](https://a.test/b.png) '.repeat(14)],
  ['links in brackets', `[${'[a](b) '.repeat(26)}]`],
  ['open marks', nested('*a **b [c ', 2000)],
  ['brackets', nested('[', 5000, ']')],
  ['emphasis', nested('*a ', 5000, 'b*')],
  ['quotes', nested('> ', 5000)],
  ['lists', nested('- ', 5000)],
  ['half a link', nested('[a](', 5000)],
  ['rows', '| a | b |\n|---|---|\n'.repeat(500)],
  ['addresses further down', `${'[a][1] [b][2]\n\n'.repeat(2000)}${'[1]: https://a.test\n'.repeat(2000)}`],
  ['a long document', '## Điều khoản\n*Lãi suất* [xem](https://a.test)\n\n1. một\n\n1. hai\n\n'.repeat(500)],
])('%s: a text that is hard to read is shown soon, and not too deep', (_, source) => {
  // Processor time, so that waiting for other processes does not count. It comes in microseconds;
  // divided by 1000, the limit is 5000 ms.
  const start = process.cpuUsage();
  const blocks = parseMarkdown(source);
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(5000);
  // Without this, a parser that gave up and returned nothing would pass.
  expect(blocks.length).toBeGreaterThan(0);
  // Arrays count as well as objects, so one level of list adds three: the block, its `items` and
  // the item.
  expect(depthOf(blocks)).toBeLessThan(50);
});

/** How many objects stand inside each other. */
const depthOf = (value: unknown): number =>
  typeof value === 'object' && value !== null
    ? 1 + Object.values(value).reduce((deepest: number, child) => Math.max(deepest, depthOf(child)), 0)
    : 0;

test('a long list keeps counting', () => {
  // A line has 103 characters with its line end, so after 20 lines the length is 2060, past the
  // 2000 at which `splitMarkdown` cuts. The 100 items come in five parts and have to be joined
  // again.
  const blocks = parseMarkdown(`1. ${'điều khoản '.repeat(9)}\n`.repeat(100));
  expect(blocks).toMatchObject([{ kind: 'list', start: 1, items: { length: 100 } }]);
});
