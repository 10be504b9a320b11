/**
 * Draws a promotion banner as SVG, with the title broken into lines on the left and the highlight
 * in a circle on the right. SVG text doesn't wrap by itself, so lines are filled word by word up
 * to this many characters.
 */
const lineLength = 17;

/**
 * "Pay later with zero interest" gives "Pay later with" and "zero interest", as adding "zero" to
 * the first would make 19. A longer single word keeps a line of its own, uncut.
 */
function linesOf(text: string): readonly string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const last = lines.at(-1);
    if (last !== undefined && `${last} ${word}`.length <= lineLength) lines.splice(-1, 1, `${last} ${word}`);
    else lines.push(word);
  }
  return lines;
}

/** A banner, twice as wide as high, that may lose its upper and lower edge. */
export function promotionPicture(title: string, highlight: string): string {
  const lines = linesOf(title);
  // Centres the block on 270, half the height: two lines stand at 234 and 306, three at 198, 270
  // and 342.
  const top = 270 - (lines.length - 1) * 36;
  const texts = lines.map((line, index) => `<text x="72" y="${top + index * 72}">${line}</text>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1080 540" width="1080" height="540">
  <defs><linearGradient id="ground" x2="1" y2="1">
    <stop stop-color="#FFF2F3"/><stop offset="1" stop-color="#FFD3D8"/>
  </linearGradient></defs>
  <path fill="url(#ground)" d="M0 0h1080v540H0Z"/>
  <circle cx="860" cy="270" r="210" fill="#FFFFFF" opacity="0.55"/>
  <circle cx="860" cy="270" r="150" fill="#E11931"/>
  <circle cx="1010" cy="100" r="34" fill="#FED43D"/><circle cx="690" cy="450" r="20" fill="#FED43D"/>
  <g font-family="Lexend, 'Noto Sans', 'Segoe UI', Roboto, sans-serif" font-weight="600" dominant-baseline="middle">
    <g font-size="56" fill="#7C0316">${texts.join('')}</g>
    <text x="860" y="278" font-size="88" fill="#FFFFFF" text-anchor="middle">${highlight}</text>
  </g>
</svg>`;
}
