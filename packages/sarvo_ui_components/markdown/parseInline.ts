/*
 * Turns Markdown text into inline runs, going from left to right. `parseInline` gathers plain
 * characters and, where `mayBegin` allows it, asks `findRule` for the first rule that matches
 * there; a match ends the gathered text and is stepped over by its length. The rules for links and
 * marks call `parseInline` on their inner text, so the result is a tree.
 */
import type { Inline } from './MarkdownNode.ts';

/**
 * Patterns are anchored with `^`, as they are tried on the rest of the text from the current
 * place.
 */
type Rule = readonly [RegExp, (match: RegExpExecArray) => Inline];

const kinds = { '*': 'emphasis', _: 'emphasis', '**': 'strong', __: 'strong', '~~': 'strike' } as const;
const destination = String.raw`\(\s*<?((?:[^\s()<>]|\([^\s()]*\))*)>?(?:\s+["'](.*?)["'])?\s*\)`;

/** Tried in turn where a special character stands. */
const rules: readonly Rule[] = [
  [/^\\([!-/:-@[-`{-~])/, ([, sign = '']) => ({ kind: 'text', text: sign })],
  [/^(?: {2,}|\\)\n|^<br ?\/?>\n?/i, () => ({ kind: 'break' })],
  [/^(`+)([^`]|[^`][\s\S]*?[^`])\1(?!`)/, ([, , text = '']) => ({ kind: 'code', text: text.trim() })],
  [
    new RegExp(String.raw`^!\[([^\]]*)\]${destination}`),
    ([, label = '', source = '']) => ({ kind: 'image', source, label }),
  ],
  [
    new RegExp(String.raw`^\[((?:\\.|!?\[[^\]]*\](?:\([^)]*\))?|[^\[\]\\])*)\]${destination}`),
    ([, text = '', target = '', title = '']) => ({
      kind: 'link',
      target,
      title,
      children: parseInline(text),
    }),
  ],
  [
    /^<((?:https?:|mailto:|tel:)[^\s<>]+)>/i,
    ([, target = '']) => ({ kind: 'link', target, title: '', children: [{ kind: 'text', text: target }] }),
  ],
  [
    /^https?:\/\/[^\s<]*[^\s<.,:;"')\]*_~]/i,
    ([target]) => ({ kind: 'link', target, title: '', children: [{ kind: 'text', text: target }] }),
  ],
  [
    /^(\*\*|__|~~)(?=\S)([\s\S]*?\S[*_]?)\1/,
    ([, mark = '**', text = '']) => ({ kind: kinds[mark as '**'], children: parseInline(text) }),
  ],
  [
    /^(\*|_)(?=\S)((?:\*\*[\s\S]+?\*\*|__[\s\S]+?__|[\s\S])*?\S)\1(?!\1)/,
    ([, mark = '*', text = '']) => ({ kind: kinds[mark as '*'], children: parseInline(text) }),
  ],
];

const entities: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  nbsp: '\u00a0',
};

/** Reads emphasis, links and the like. What is none of them stays as it was written. */
export function parseInline(source: string): readonly Inline[] {
  const runs: Inline[] = [];
  let text = '';
  const endText = () => {
    // Entities are decoded in gathered text alone. Code keeps `&amp;` as written, and so does
    // `\&amp;`, whose escaped sign is a run of its own.
    if (text) runs.push({ kind: 'text', text: decode(text) });
    text = '';
  };
  let at = 0;
  while (at < source.length) {
    const found = mayBegin(source, at) ? findRule(source.slice(at)) : undefined;
    if (found === undefined) {
      // A lone line end reads as a space. Two spaces before it never get here, as the break rule
      // has matched at the first of them.
      text += source[at] === '\n' ? ' ' : source[at];
      at++;
      continue;
    }
    endText();
    runs.push(found.run);
    at += found.length;
  }
  endText();
  return runs;
}

function mayBegin(source: string, at: number): boolean {
  const sign = source[at] ?? '';
  // Inside a word an underscore is only that, and an address begins where a word does.
  const isInWord = /[\p{L}\p{N}]/u.test(source[at - 1] ?? '');
  return /[\\`![<*~ ]/.test(sign) || (/[_h]/i.test(sign) && !isInWord);
}

function findRule(rest: string) {
  // Order matters: the rule for `**` stands before the one for `*`, so `**a**` is strong and not
  // emphasis.
  for (const [pattern, toRun] of rules) {
    const match = pattern.exec(rest);
    if (match) return { run: toRun(match), length: match[0].length };
  }
  return undefined;
}

function decode(text: string): string {
  return text.replace(/&(\w+);/g, (written, name: string) => entities[name] ?? written);
}
