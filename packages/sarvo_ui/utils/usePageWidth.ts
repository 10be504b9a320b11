import { useWindowDimensions } from 'react-native';
import { pageWidth } from '../themes/layout.ts';
import { scrollBarWidth } from './scrollBarWidth';

/** How much room a page has from side to side. */
export function usePageWidth(): number {
  return Math.min(useWindowDimensions().width - scrollBarWidth(), pageWidth);
}
