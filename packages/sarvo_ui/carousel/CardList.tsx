import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useGrowth } from '../lists/useGrowth.tsx';
import { spacing } from '../themes/layout.ts';
import { snapping } from '../utils/snapping.ts';
import { usePageWidth } from '../utils/usePageWidth.ts';
import { SideScroll } from './SideScroll.tsx';

interface CardListProps {
  readonly isLoading: boolean;
  readonly itemCount: number;
  readonly itemBuilder: (index: number) => ReactNode;
  /** Draws a placeholder while the cards load. */
  readonly loadingItemBuilder: (index: number) => ReactNode;
}

const testKey = '__installmentOverviewScrollable__';
const margin = 12;

/** Cards side by side, the next one peeping in; the list comes to rest at the start of a card. */
export function CardList({ isLoading, itemCount, itemBuilder, loadingItemBuilder }: CardListProps) {
  const pageWidth = usePageWidth();
  const { count, end } = useGrowth(itemCount, { step: 4, isHorizontal: true });
  if (isLoading) {
    const width = getCardWidth(pageWidth, 3);
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} testID={testKey}>
        {[0, 1, 2].map((index) => (
          <View key={index} style={{ width, paddingLeft: spacing.m }}>
            {loadingItemBuilder(index)}
          </View>
        ))}
      </ScrollView>
    );
  }
  const share = getCardWidth(pageWidth, itemCount);
  // Two that share a page leave room for its margins: an arrow would lie over the second for these few pixels.
  const width = share === pageWidth / 2 ? share - margin : share;
  if (itemCount === 1) {
    return (
      <View style={{ width, paddingHorizontal: margin }} testID={testKey}>
        {itemBuilder(0)}
      </View>
    );
  }
  return (
    <SideScroll {...snapping(width, margin)} contentContainerStyle={{ paddingLeft: margin }} testID={testKey}>
      {Array.from({ length: count }, (_, index) => (
        // All as high as the highest: in the browser each stands in a box of its own.
        <View key={String(index)} style={{ width, flexGrow: 1 }}>
          {itemBuilder(index)}
        </View>
      ))}
      {end}
    </SideScroll>
  );
}

const tabletWidth = 600;

export function getCardWidth(pageWidth: number, count: number): number {
  if (count === 1) return pageWidth;
  if (pageWidth <= tabletWidth) return pageWidth * 0.9;
  return pageWidth * (count === 2 ? 0.5 : 0.45);
}
