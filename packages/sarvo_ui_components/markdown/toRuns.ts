/*
 * Turns the inline nodes of a parsed markdown text into runs of the Inline type. toRuns walks the
 * nodes and is called again for the children of emphasis, strong text and links, carrying along
 * the depth and whether a link is around them. Text nodes are split once more at line breaks, bare
 * addresses and strike marks. The marks are paired last, among the runs of one level, so a pair
 * has to open and close under the same parent.
 */
import type { Nodes, PhrasingContent } from 'mdast';
import type { Inline } from './MarkdownNode.ts';

const deepest = 8;

/** Line breaks and addresses that stand in a text as they are, and the marks around what is struck out. */
const token = /<br ?\/?>\n?|(?<![\p{L}\p{N}])https?:\/\/[^\s<]*[^\s<.,:;"')\]*_~]|~~/giu;

interface Place {
  readonly isInLink: boolean;
  readonly depth: number;
}

/** `source` is what the nodes were read from. */
export function toRuns(
  nodes: readonly PhrasingContent[],
  source: string,
  { isInLink, depth }: Place = { isInLink: false, depth: 0 },
): readonly Inline[] {
  return strike(nodes.flatMap((node) => toRun(node, source, { isInLink, depth: depth + 1 })));
}

/** A part of the text as it was written. */
export const writtenAs = ({ position }: Nodes, source: string): string =>
  source.slice(position?.start.offset, position?.end.offset);

function toRun(node: PhrasingContent, source: string, place: Place): readonly Inline[] {
  // Nodes handed in from outside are at depth 1, so the ninth level is the first to come out as
  // its markdown source, which bounds the recursion.
  if (place.depth > deepest) return [{ kind: 'text', text: writtenAs(node, source) }];
  switch (node.type) {
    case 'text':
      return readText(node.value, place.isInLink);
    case 'inlineCode':
      return [{ kind: 'code', text: node.value }];
    case 'break':
      return [{ kind: 'break' }];
    case 'emphasis':
    case 'strong':
      return [{ kind: node.type, children: toRuns(node.children, source, place) }];
    case 'image':
      return [{ kind: 'image', source: node.url, label: node.alt ?? '' }];
    case 'link': {
      const children = toRuns(node.children, source, { ...place, isInLink: true });
      return [{ kind: 'link', target: node.url, title: node.title ?? '', children }];
    }
    default:
      return [];
  }
}

function readText(written: string, isInLink: boolean): readonly Inline[] {
  const runs: Inline[] = [];
  const add = (text: string) => {
    if (text !== '') runs.push({ kind: 'text', text: text.replaceAll('\n', ' ') });
  };
  let end = 0;
  for (const { 0: found, index } of written.matchAll(token)) {
    const isAddress = found.startsWith('h') || found.startsWith('H');
    // Inside a link, end stays where it was, so the address goes out with the text around it and
    // no link is nested in another.
    if (isAddress && isInLink) continue;
    add(written.slice(end, index));
    end = index + found.length;
    if (found.startsWith('<')) runs.push({ kind: 'break' });
    else if (isAddress) {
      runs.push({ kind: 'link', target: found, title: '', children: [{ kind: 'text', text: found }] });
    } else add(found);
  }
  add(written.slice(end));
  return runs;
}

const isMark = (run: Inline) => run.kind === 'text' && run.text === '~~';

/** What stands between two marks is struck out; one alone is only text. */
function strike(runs: readonly Inline[]): readonly Inline[] {
  const done: Inline[] = [];
  let open: number | undefined;
  for (const run of runs) {
    if (!isMark(run)) done.push(run);
    else if (open === undefined) open = done.push(run) - 1;
    else {
      // For the runs a, ~~, b, ~~ the opening mark sits at index 1: splice takes ~~ and b out of
      // done, and slice drops the mark, leaving b to be struck out.
      const children = done.splice(open).slice(1);
      done.push({ kind: 'strike', children });
      open = undefined;
    }
  }
  return done;
}
