/** The browser draws a vector picture like any other. */
export { NetworkImage as NetworkSvgImage } from './NetworkImage.tsx';
