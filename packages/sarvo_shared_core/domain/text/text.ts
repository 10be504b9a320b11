export function capitalizeFirstLetter(text: string): string {
  return text.slice(0, 1).toUpperCase() + text.slice(1);
}

const previewLength = 128;

/** What is replaced by what, in this order. */
const markdown: readonly (readonly [mark: RegExp, text: string])[] = [
  [/^(-\s*?|\*\s*?|_\s*?){3}$/gm, ''], // rules
  [/^([\s\t]*)([*\-+]|\d+\.)\s+/gm, '$1'], // list markers
  [/^#{1,6}\s/gm, ''], // headings
  [/~~/g, ''],
  [/<[^>]*>/g, ''],
  [/^[=-]{1,3}\s*$/gm, ''], // underlined headings
  [/([*_]{1,3})(\S.*?\S{0,1})\1/g, '$2'], // bold and italic
  [/!\[(.*?)\][[(].*?[\])]/g, ''], // images
  [/\[(.*?)\][[(].*?[\])]/g, '$1'], // links
  [/^\s{1,2}\[(.*?)\]: (\S+)( ".*?")?\s*$/gm, ''], // link references
];

/** The same for what the end of a preview cuts off. */
const cutMarkdown: typeof markdown = [
  [/[\uD800-\uDBFF]$/, ''], // half an emoji
  [/!\[[^\]]*(\]([[(][^\])]*)?)?$/, ''], // an image
  [/\[([^\]]*)(\]([[(][^\])]*)?)?$/, '$1'], // a link
];

/** The beginning of a Markdown text as plain text, for a preview. */
export function removeMarkdown(text: string): string {
  const isCut = text.length > previewLength;
  const marks = isCut ? [...markdown, ...cutMarkdown] : markdown;
  const plain = marks
    .reduce((preview, [mark, plain]) => preview.replace(mark, plain), text.slice(0, previewLength))
    .trim();
  return isCut ? `${plain}…` : plain;
}

/** Address books and web pages put them around numbers. U+200C and U+200D are none: they shape Hindi words and emoji. */
const invisible = /[\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g;

/** What a text looks like: without marks that nobody sees, and with letters and their accents in one. */
export const asSeen = (text: string): string => text.replace(invisible, '').normalize();

/** Number signs as wide as a Chinese letter, "１", and Hindi digits, "१", as those that the app reads. */
export const withPlainDigits = (text: string): string =>
  text
    .replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .replace(/[०-९]/g, (digit) => String(digit.charCodeAt(0) - 0x0966));

/** As seen, and without needless blanks. */
export const tidy = (text: string): string => asSeen(text).trim().replace(/\s+/g, ' ');
