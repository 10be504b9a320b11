/*
 * Turns Markdown source into the blocks that get drawn. `splitMarkdown` cuts the source into
 * parts; tables are read here cell by cell, while other parts go through `fromMarkdown`, and
 * `toBlock` and `toRuns` reshape its tree. As parts are parsed alone, the address lines they refer
 * to are put in front of them first. `parseMarkdown` then strings the results together in order
 * and mends lists that were cut in two.
 */
import type { Definition, Nodes, RootContent } from 'mdast';
import { fromMarkdown } from 'mdast-util-from-markdown';
import { addressLinesOf } from './addressLines.ts';
import type { Block, Inline } from './MarkdownNode.ts';
import { cellsOf, splitMarkdown } from './splitMarkdown.ts';
import { toRuns, writtenAs } from './toRuns.ts';

/** What no text of ours is, and what would only cost time to read, is shown as it was written. */
const longestPart = 4000;
const deepest = 8;

/**
 * With these off, the parser leaves tags in the text as plain characters.
 */
const noHtml = ['htmlFlow', 'htmlText'];
/**
 * Turned off for table cells, where `# 1` or `- 5` is text and not a heading or a list.
 */
const noBlocks = [
  ...['blockQuote', 'codeFenced', 'codeIndented', 'headingAtx', 'list'],
  ...['setextUnderline', 'thematicBreak'],
];
const without = (names: readonly string[]) => ({ extensions: [{ disable: { null: [...names] } }] });

/** Reads a text into blocks. Whatever it is, it gives something to show, and soon. */
export function parseMarkdown(source: string): readonly Block[] {
  const blocks: Block[] = [];
  const addressLines = addressLinesOf(source);
  for (const { lines, isTable } of splitMarkdown(source)) {
    const [first, ...others] = isTable
      ? [readTable(lines, addressLines)]
      : readText(lines.join('\n'), addressLines);
    const last = blocks.at(-1);
    // A part that holds nothing but address lines gives no block.
    if (first === undefined) continue;
    // Only the first block of a part can carry on the list before it. The earlier `start` is kept,
    // so two pieces of 20 items that both begin with `1.` become one list from 1 to 40.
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

type AddressLines = ReturnType<typeof addressLinesOf>;

function readText(text: string, addressLines: AddressLines): readonly Block[] {
  // Measured before the address lines are added, so they don't count towards the limit.
  if (text.length > longestPart) return [plain(text)];
  // `read` and `toBlock` must get this same string, as positions in the tree count from its start,
  // address lines included.
  const source = addressLines(text) + text;
  return read(source, noHtml).flatMap((node) => toBlock(node, source, 0));
}

/**
 * The skipped second line is the row of dashes under the head.
 */
function readTable([head = '', , ...rows]: readonly string[], addressLines: AddressLines): Block {
  const readRow = (row: string) => cellsOf(row).map((cell) => readCell(cell, addressLines(cell)));
  return { kind: 'table', rows: [head, ...rows].map(readRow) };
}

function readCell(cell: string, addresses: string): readonly Inline[] {
  const source = addresses + cell;
  // Definitions must be readable when address lines stand in front. Otherwise they are off too, so
  // a cell like `[1]: x` stays visible.
  const names = [...noHtml, ...(addresses ? noBlocks : ['definition', ...noBlocks])];
  // The cell comes after its address lines, so its paragraph is the last node. An empty cell has
  // none and falls back to plain text below.
  const line = cell.length > longestPart ? undefined : read(source, names).at(-1);
  return line?.type === 'paragraph' ? toRuns(line.children, source) : [{ kind: 'text', text: cell }];
}

/** Links and pictures whose address stands elsewhere get it here. */
function read(source: string, disabled: readonly string[]): readonly RootContent[] {
  const root = fromMarkdown(source, without(disabled));
  const nodes: Nodes[] = [root];
  const addresses = new Map<string, Definition>();
  // `nodes` grows while it is walked, so this reaches the whole tree without recursion. References
  // wait for the second loop, since an address may come after them.
  for (const node of nodes) {
    // The first address given for a name wins.
    if (node.type === 'definition' && !addresses.has(node.identifier)) addresses.set(node.identifier, node);
    if ('children' in node) nodes.push(...node.children);
  }
  for (const node of nodes) {
    if (node.type !== 'linkReference' && node.type !== 'imageReference') continue;
    const { url = '', title } = addresses.get(node.identifier) ?? {};
    // Changes the node in place, so the tree under `root` has plain links and pictures afterwards.
    Object.assign(node, { type: node.type === 'linkReference' ? 'link' : 'image', url, title });
  }
  return root.children;
}

function toBlock(node: RootContent, source: string, depth: number): readonly Block[] {
  // Depth counts from 0, so nine levels are read and the tenth is shown as written. This also
  // bounds the recursion.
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
      // Definitions end here: `read` has already used them, and they show nothing themselves.
      return [];
  }
}
