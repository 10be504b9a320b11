import lexend400 from '@fontsource/lexend/files/lexend-latin-400-normal.woff2';
import lexend600 from '@fontsource/lexend/files/lexend-latin-600-normal.woff2';
import lexendVietnamese400 from '@fontsource/lexend/files/lexend-vietnamese-400-normal.woff2';
import lexendVietnamese600 from '@fontsource/lexend/files/lexend-vietnamese-600-normal.woff2';
import poppinsDevanagari400 from '@fontsource/poppins/files/poppins-devanagari-400-normal.woff2';
import poppinsDevanagari600 from '@fontsource/poppins/files/poppins-devanagari-600-normal.woff2';
import poppins400 from '@fontsource/poppins/files/poppins-latin-400-normal.woff2';
import poppins600 from '@fontsource/poppins/files/poppins-latin-600-normal.woff2';
import { Asset } from 'expo-asset';

const latin = 'U+0000-00FF, U+0131, U+2000-206F, U+20AC, U+20B1, U+20B9, U+2122, U+2212';
/**
 * Holds what the Latin range leaves out, such as the combining marks and the sign U+20AB.
 */
const vietnamese =
  'U+0102-0103, U+0110-0111, U+0128-0129, U+0168-0169, U+01A0-01A1, U+01AF-01B0, U+0300-0329, U+1EA0-1EF9, U+20AB';
const devanagari = 'U+0900-097F, U+1CD0-1CFF, U+200C-200D, U+20B9, U+25CC, U+A830-A839, U+A8E0-A8FF';

/**
 * Order counts where ranges overlap, as the rule declared last is tried first: U+20B9 is in both
 * Poppins ranges and comes from the Devanagari file.
 */
const faces = [
  ['Lexend', 400, latin, lexend400],
  ['Lexend', 600, latin, lexend600],
  ['Lexend', 400, vietnamese, lexendVietnamese400],
  ['Lexend', 600, vietnamese, lexendVietnamese600],
  ['Poppins', 400, latin, poppins400],
  ['Poppins', 600, latin, poppins600],
  ['Poppins', 400, devanagari, poppinsDevanagari400],
  ['Poppins', 600, devanagari, poppinsDevanagari600],
] as const;

/** The browser loads a file once a text needs it, and shows the device's font until then. */
export function installFonts(): void {
  // Each call adds another style element, so one call per page is enough.
  const style = document.createElement('style');
  style.textContent = faces
    .map(
      ([family, weight, range, file]) =>
        `@font-face { font-family: ${family}; font-weight: ${weight}; font-display: swap; src: url(${Asset.fromModule(file).uri}) format('woff2'); unicode-range: ${range} }`,
    )
    .join('\n');
  document.head.append(style);
}
