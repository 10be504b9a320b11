const named: Readonly<Record<string, string>> = { t: '\t', r: '\r', n: '\n', f: '\f', b: '\b', v: '\v' };

const escapes = /\\(?:u\{([\da-fA-F]+)\}|u([\da-fA-F]{4})|x([\da-fA-F]{2})|(.)|$)/gsu;

/** Resolves the escapes with which the back-end sends a text, as in "one\\ntwo". */
export function unescapeText(text: string): string {
  return text.replace(escapes, (_, braced?: string, long?: string, short?: string, letter = '') => {
    const code = Number.parseInt(braced ?? long ?? short ?? '', 16);
    if (Number.isNaN(code)) return named[letter] ?? letter;
    return code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });
}
