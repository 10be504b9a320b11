/** A line of text, or its cells, which share the width of the page. */
type Line = string | readonly string[];

/**
 * On the 595 by 842 page of pdfOf, 40 + 515 leaves 40 free on the right as well. draw never starts
 * a new page, so a page has room for 30 rows with the heading: the last stands at 775 - 29 * 26 =
 * 21, and one more would be at -5.
 */
const [left, width, top, leading] = [40, 515, 775, 26];
const lettersInLine = 66;

/** The file's only font has neither accents nor đ. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replaceAll('đ', 'd')
    .replaceAll('Đ', 'D')
    .replace(/[()\\]/g, '\\$&');

/**
 * Takes up to 66 characters, then backs up to the end of a word. Rows of cells are not wrapped,
 * and an empty line stays as a blank row.
 */
const wrap = (line: Line): readonly Line[] =>
  typeof line === 'string' && line !== ''
    ? (line.match(new RegExp(`\\S.{0,${lettersInLine - 1}}(?=\\s|$)`, 'gu')) ?? [line])
    : [line];

/** The first line is the heading. */
function draw([heading = '', ...lines]: readonly Line[]): string {
  const rows = [heading, ...lines.flatMap(wrap)];
  const texts = rows.flatMap((row, index) => {
    const cells = typeof row === 'string' ? [row] : row;
    const size = index === 0 ? 20 : 15;
    return cells.map((cell, column) => {
      const x = left + (column * width) / cells.length;
      return `/F1 ${size} Tf 1 0 0 1 ${x} ${top - index * leading} Tm (${plain(cell)}) Tj`;
    });
  });
  return `BT ${texts.join('\n')} ET`;
}

/** A PDF of these pages. */
export function pdfOf(pages: readonly (readonly Line[])[]): Uint8Array<ArrayBuffer> {
  const [catalog, tree, font, first] = [1, 2, 3, 4];
  const kids = pages.map((_, index) => `${first + 2 * index} 0 R`).join(' ');
  // An object's number is its index + 1, so the order here must match the numbers above. Counted
  // from 0, page n is object 4 + 2n and its content 5 + 2n.
  const objects = [
    `<< /Type /Catalog /Pages ${tree} 0 R >>`,
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...pages.flatMap((lines, index) => {
      const content = draw(lines);
      const resources = `/Resources << /Font << /F1 ${font} 0 R >> >>`;
      return [
        `<< /Type /Page /Parent ${tree} 0 R /MediaBox [0 0 595 842] /Contents ${first + 2 * index + 1} 0 R ${resources} >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // The format wants bytes and this counts characters. The two agree while the text is ASCII,
    // which is what plain makes of Vietnamese.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // Readers rely on entries of exactly 20 bytes, so the padding and the space before the line
    // break must stay.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root ${catalog} 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return new TextEncoder().encode(file);
}

/** A PDF of one page. */
export const pdf = (...lines: readonly string[]): Uint8Array<ArrayBuffer> => pdfOf([lines]);
