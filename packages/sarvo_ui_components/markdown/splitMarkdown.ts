/** Lines that can be read without those before and after them. */
interface MarkdownPart {
  readonly lines: readonly string[];
  readonly isTable: boolean;
}

const fence = /^ {0,3}(`{3,}|~{3,})/;
const marker = /^(?:[-*+]|\d{1,9}[.)])(?:\s|$)/;
const tableLine = /^ {0,3}\|?[\s:]*-+[\s:]*(?:\|[\s:]*-+[\s:]*)*\|?\s*$/;

/** From this many characters on, a list is read in pieces. */
const longList = 2000;

/**
 * The parser's time grows faster than the text, so it is given one part after the other. A part begins
 * after a blank line, where no list goes on, and around a table, which only we read.
 */
export function splitMarkdown(source: string): readonly MarkdownPart[] {
  const parts: MarkdownPart[] = [];
  const lines = source.replace(/\r\n?/g, '\n').split('\n');
  let text: string[] = [];
  let length = 0;
  let openFence = '';
  const endText = () => {
    if (text.some((line) => line.trim() !== '')) parts.push({ lines: text, isTable: false });
    text = [];
    length = 0;
  };
  for (let at = 0; at < lines.length; at++) {
    const line = lines[at] ?? '';
    if (openFence === '' && isTableHead(line, lines[at + 1] ?? '')) {
      endText();
      const end = lines.findIndex((next, index) => index > at && !next.includes('|'));
      const table = lines.slice(at, end < 0 ? lines.length : end);
      parts.push({ lines: table, isTable: true });
      at += table.length - 1;
      continue;
    }
    const isNew = marker.test(line) ? length > longList : /^\S/.test(line) && text.at(-1)?.trim() === '';
    if (openFence === '' && isNew) endText();
    const [, mark = ''] = fence.exec(line) ?? [];
    if (openFence === '') openFence = mark;
    else if (mark.startsWith(openFence)) openFence = '';
    text.push(line);
    length += line.length + 1;
  }
  endText();
  return parts;
}

function isTableHead(line: string, next: string): boolean {
  return line.includes('|') && tableLine.test(next) && cellsOf(line).length === cellsOf(next).length;
}

export function cellsOf(row: string): readonly string[] {
  return row
    .trim()
    .replace(/^\||(?<!\\)\|$/g, '')
    .split(/(?<!\\)\|/)
    .map((cell) => cell.trim());
}
