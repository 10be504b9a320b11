/**
 * Replaces HTML entities in one pass, so "&amp;lt;" becomes "&lt;" and is not decoded again.
 */
const symbols: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  bull: '•',
  laquo: '«',
  raquo: '»',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
};

/** Editors write "à" as "&agrave;". */
const accents: Readonly<Record<string, string>> = {
  grave: '\u0300',
  acute: '\u0301',
  circ: '\u0302',
  tilde: '\u0303',
  uml: '\u0308',
};

/** What is none stays as it is written. */
export const decodeEntities = (text: string): string =>
  text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]+));/gi, (written, decimal, hex, name) => {
    if (name === undefined)
      return characterOf(decimal ? Number(decimal) : Number.parseInt(hex, 16)) ?? written;
    // For "agrave", the rest "grave" gives the combining accent, and normalize() joins it with "a"
    // into one character.
    const accent = accents[name.slice(1)];
    return accent ? (name[0] + accent).normalize() : (symbols[name] ?? written);
  });

/**
 * String.fromCodePoint throws above 0x10ffff, which seven decimal digits can exceed.
 */
const characterOf = (code: number) => (code <= 0x10ffff ? String.fromCodePoint(code) : undefined);
