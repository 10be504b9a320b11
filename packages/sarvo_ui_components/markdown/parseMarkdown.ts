import type { Block } from './MarkdownNode.ts';
import { parseInline } from './parseInline.ts';

const fence = /^ {0,3}(```+|~~~+)/;
const heading = /^ {0,3}(#{1,6})(?:\s+(.*?))?(?:\s+#+)?\s*$/;
const rule = /^ {0,3}([-*_])(?:\s*\1){2,}\s*$/;
const quote = /^ {0,3}> ?/;
const marker = /^( {0,3})([-*+]|(\d{1,9})[.)])( +|$)/;
const tableLine = /^ {0,3}\|?[\s:]*-+[\s:]*(\|[\s:]*-+[\s:]*)*\|?\s*$/;

/** Reads a text into blocks. Whatever it is, it gives something to show. */
export function parseMarkdown(source: string): readonly Block[] {
  return parseBlocks(source.replace(/\r\n?/g, '\n').replace(/\t/g, '    ').split('\n'));
}

function parseBlocks(lines: readonly string[]): readonly Block[] {
  const blocks: Block[] = [];
  let at = 0;
  while (at < lines.length) {
    const line = lines[at] ?? '';
    if (line.trim() === '') {
      at++;
      continue;
    }
    const { block, length } = readBlock(line, lines.slice(at));
    blocks.push(block);
    at += length;
  }
  return blocks;
}

interface Found {
  readonly block: Block;
  /** How many lines it takes. */
  readonly length: number;
}

function readBlock(line: string, lines: readonly string[]): Found {
  const titled = heading.exec(line);
  if (titled) {
    const [, signs = '', text = ''] = titled;
    return { block: { kind: 'heading', level: signs.length, children: parseInline(text) }, length: 1 };
  }
  if (rule.test(line)) return { block: { kind: 'rule' }, length: 1 };
  if (fence.test(line)) return readCode(line, lines);
  if (quote.test(line)) {
    const length = countWhile(lines, (next) => next.trim() !== '');
    const inner = lines.slice(0, length).map((next) => next.replace(quote, ''));
    return { block: { kind: 'quote', blocks: parseBlocks(inner) }, length };
  }
  if (marker.test(line)) return readList(line, lines);
  if (line.includes('|') && tableLine.test(lines[1] ?? '')) return readTable(lines);
  return readParagraph(lines);
}

function readParagraph(lines: readonly string[]): Found {
  const length = 1 + countWhile(lines.slice(1), (next) => next.trim() !== '' && !interrupts(next));
  const text = lines
    .slice(0, length)
    .map((next) => next.trimStart())
    .join('\n')
    .trimEnd();
  return { block: { kind: 'paragraph', children: parseInline(text) }, length };
}

function interrupts(line: string): boolean {
  return [heading, rule, fence, quote, marker].some((pattern) => pattern.test(line));
}

function readCode(line: string, lines: readonly string[]): Found {
  const [, mark = ''] = fence.exec(line) ?? [];
  const length = countWhile(lines.slice(1), (next) => !next.trim().startsWith(mark));
  return { block: { kind: 'code', text: lines.slice(1, 1 + length).join('\n') }, length: length + 2 };
}

function readTable(lines: readonly string[]): Found {
  const length = countWhile(lines, (next) => next.includes('|'));
  const rows = lines.slice(0, length).filter((_, index) => index !== 1);
  const cells = rows.map((row) =>
    row
      .trim()
      .replace(/^\||(?<!\\)\|$/g, '')
      .split(/(?<!\\)\|/)
      .map((cell) => parseInline(cell.trim())),
  );
  return { block: { kind: 'table', rows: cells }, length };
}

/** An item goes on over lines that are indented like its text, and over lines that follow without a gap. */
function readList(line: string, lines: readonly string[]): Found {
  const [, , sign = '', number] = marker.exec(line) ?? [];
  const isSibling = (next: string) => marker.exec(next)?.[2]?.at(-1) === sign.at(-1) && !rule.test(next);
  const items: string[][] = [];
  let indent = 0;
  let at = 0;
  for (; at < lines.length; at++) {
    const next = lines[at] ?? '';
    const isBlank = next.trim() === '';
    const isInside = indent > 0 && next.startsWith(' '.repeat(indent));
    if (!isInside && isSibling(next)) {
      const [start = ''] = marker.exec(next) ?? [];
      indent = start.length;
      items.push([next.slice(indent)]);
    } else if (isBlank || isInside) {
      items.at(-1)?.push(next.slice(indent));
    } else if (lines[at - 1]?.trim() !== '' && !interrupts(next)) {
      items.at(-1)?.push(next.trimStart());
    } else {
      break;
    }
  }
  const start = number === undefined ? undefined : Number(number);
  return { block: { kind: 'list', start, items: items.map(parseBlocks) }, length: at };
}

function countWhile(lines: readonly string[], accepts: (line: string) => boolean): number {
  const end = lines.findIndex((line) => !accepts(line));
  return end < 0 ? lines.length : end;
}
