import type { RootContent } from 'mdast';
import { fromMarkdown } from 'mdast-util-from-markdown';
import type { Block, Inline } from './MarkdownNode.ts';
import { cellsOf, splitMarkdown } from './splitMarkdown.ts';
import { toRuns, writtenAs } from './toRuns.ts';

/** What no text of ours is, and what would only cost time to read, is shown as it was written. */
const longestPart = 4000;
const deepest = 8;

const noHtml = ['htmlFlow', 'htmlText'];
const noBlocks = [
  ...['blockQuote', 'codeFenced', 'codeIndented', 'definition', 'headingAtx', 'list'],
  ...['setextUnderline', 'thematicBreak'],
];
const without = (names: readonly string[]) => ({ extensions: [{ disable: { null: [...names] } }] });

/** Reads a text into blocks. Whatever it is, it gives something to show, and soon. */
export function parseMarkdown(source: string): readonly Block[] {
  const blocks: Block[] = [];
  for (const { lines, isTable } of splitMarkdown(source)) {
    const [first, ...others] = isTable ? [readTable(lines)] : readText(lines.join('\n'));
    const last = blocks.at(-1);
    if (first === undefined) continue;
    if (last?.kind === 'list' && first.kind === 'list' && isNumbered(last) === isNumbered(first)) {
      // A long list that was read in pieces.
      blocks.splice(-1, 1, { ...last, items: [...last.items, ...first.items] });
    } else blocks.push(first);
    blocks.push(...others);
  }
  return blocks;
}

const isNumbered = ({ start }: Block & { readonly kind: 'list' }) => start !== undefined;

const plain = (text: string): Block => ({ kind: 'paragraph', children: [{ kind: 'text', text }] });

function readText(text: string): readonly Block[] {
  if (text.length > longestPart) return [plain(text)];
  return fromMarkdown(text, without(noHtml)).children.flatMap((node) => toBlock(node, text, 0));
}

function readTable([head = '', , ...rows]: readonly string[]): Block {
  return { kind: 'table', rows: [head, ...rows].map((row) => cellsOf(row).map(readCell)) };
}

function readCell(cell: string): readonly Inline[] {
  const [line] =
    cell.length > longestPart ? [] : fromMarkdown(cell, without([...noHtml, ...noBlocks])).children;
  return line?.type === 'paragraph' ? toRuns(line.children, cell) : [{ kind: 'text', text: cell }];
}

function toBlock(node: RootContent, source: string, depth: number): readonly Block[] {
  if (depth > deepest) return [plain(writtenAs(node, source))];
  const inside = (nodes: readonly RootContent[]) => nodes.flatMap((it) => toBlock(it, source, depth + 1));
  switch (node.type) {
    case 'heading':
      return [{ kind: 'heading', level: node.depth, children: toRuns(node.children, source) }];
    case 'paragraph':
      return [{ kind: 'paragraph', children: toRuns(node.children, source) }];
    case 'blockquote':
      return [{ kind: 'quote', blocks: inside(node.children) }];
    case 'code':
      return [{ kind: 'code', text: node.value }];
    case 'thematicBreak':
      return [{ kind: 'rule' }];
    case 'list': {
      const start = node.ordered ? (node.start ?? 1) : undefined;
      return [{ kind: 'list', start, items: node.children.map((item) => inside(item.children)) }];
    }
    default:
      return [];
  }
}
